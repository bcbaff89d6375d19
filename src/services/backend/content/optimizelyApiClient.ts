import { QueryKeys } from "../QueryKeys";
import { createContentService } from "../typed-client/createContentService";
import { optimizelyEndpoints } from "./endpoints";

/** The content-management system. Its answers aren't checked: readers test what they use. */
export const { api: optimizelyApiClient, hooks: optimizelyHooks } = createContentService({
  cacheName: QueryKeys.Optimizely,
  endpoints: optimizelyEndpoints,
});
