/*
 * Keeps the guest's access and refresh token in encrypted storage, under keys that differ between
 * staging and other environments.
 */
import { isEnvStaging } from "@/config/environments";
import { encryptedStorage } from "@/services/platform/storage";

import type { PoolTokens } from "./identity-pool/connectIdentityPool";

const prefix = isEnvStaging() ? "@skarvo-stage" : "@skarvo";

export const ENCRYPTED_KEY = {
  apiGuestAccess: `${prefix}:api_guest_access`,
  apiGuestRefresh: `${prefix}:api_guest_refresh`,
};

export const readAccessToken = () => encryptedStorage.getItem(ENCRYPTED_KEY.apiGuestAccess);

export const readRefreshToken = () => encryptedStorage.getItem(ENCRYPTED_KEY.apiGuestRefresh);

/**
 * Writes both tokens in one call, as a refresh may replace the refresh token along with the access
 * token.
 */
export const storeTokens = ({ accessToken, refreshToken }: PoolTokens) =>
  encryptedStorage.setItems([
    [ENCRYPTED_KEY.apiGuestAccess, accessToken],
    [ENCRYPTED_KEY.apiGuestRefresh, refreshToken],
  ]);
