import type { ClientPlugin } from "./ClientPlugin";

/** An answer 401 isn't tried again with a new token: the failure goes to the caller. */
export function createBearerTokenPlugin({
  getToken,
}: {
  getToken: () => Promise<string>;
}): ClientPlugin {
  return {
    name: "BearerTokenPlugin",
    getHeaders: async (): Promise<Record<string, string>> => {
      const token = await getToken();
      return token ? { Authorization: `Bearer ${token}` } : {};
    },
  };
}
