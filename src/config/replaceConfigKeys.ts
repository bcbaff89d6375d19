/*
 * Holds, for each of four server environments, the keys that stand in for the ordinary address,
 * auth and oauth keys. The caller indexes the result with its key and keeps that key when nothing
 * is found. An environment without a table, or none at all, therefore yields an empty object
 * rather than undefined.
 */
import type { ConfigKey } from "./ConfigValues";
import { ServerEnvironment } from "./environments";

type KeyReplacements = Partial<Record<ConfigKey, ConfigKey>>;

/**
 * A key that isn't listed keeps its own name in that environment.
 */
const REPLACEMENTS: Partial<Record<ServerEnvironment, KeyReplacements>> = {
  [ServerEnvironment.Live]: {
    bh_api_url: "bh_prod_api_url",
    bh_api_auth: "bh_prod_api_auth",
    oauth_client_id: "oauth_prod_client_id",
    oauth_userpool_id: "oauth_prod_userpool_id",
  },
  [ServerEnvironment.Preprod]: {
    bh_api_url: "bh_preprod_api_url",
    bh_api_auth: "bh_preprod_api_auth",
    oauth_client_id: "oauth_preprod_client_id",
    oauth_userpool_id: "oauth_preprod_userpool_id",
  },
  [ServerEnvironment.Dev]: {
    bh_api_url: "bh_dev1_api_url",
    bh_api_auth: "bh_dev1_api_auth",
    oauth_client_id: "oauth_dev1_client_id",
    oauth_userpool_id: "oauth_dev1_userpool_id",
  },
  [ServerEnvironment.Test]: {
    bh_api_url: "bh_test_api_url",
    bh_api_auth: "bh_test_api_auth",
    oauth_client_id: "oauth_test_client_id",
    oauth_userpool_id: "oauth_test_userpool_id",
  },
};

/** The keys that a chosen environment reads in place of the ordinary ones. */
export const replaceConfigKeys = (environment: ServerEnvironment | undefined): KeyReplacements =>
  (environment && REPLACEMENTS[environment]) ?? {};
