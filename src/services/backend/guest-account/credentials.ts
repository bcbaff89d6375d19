import { z } from "zod";

import { getBuildVariable } from "@/common/buildVariables";
import { keychain } from "@/services/platform/keychain";
import { logError } from "@/services/platform/logging";

const credentialsSchema = z.object({ userName: z.string(), password: z.string() });

export type GuestCredentials = z.infer<typeof credentialsSchema>;

const getService = () => `${getBuildVariable("APPLICATION_ID")}/OAuth_API`;

/** An entry that can't be read as credentials counts as none. */
export async function readCredentials(): Promise<GuestCredentials | undefined> {
  const secret = await keychain.getSecret(getService());
  if (!secret) {
    return undefined;
  }
  try {
    return credentialsSchema.parse(JSON.parse(secret));
  } catch {
    logError({ functionName: "readCredentials", error: "The keychain entry can't be read" });
    return undefined;
  }
}

export const storeCredentials = (credentials: GuestCredentials): Promise<void> =>
  keychain.setSecret(getService(), JSON.stringify(credentials));

/** The guest's account is lost with them: the next sign-in makes a new one. */
export const resetKeychain = (): Promise<void> => keychain.removeSecret(getService());
