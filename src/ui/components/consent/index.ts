export { ConsentLayer } from "./ConsentLayer";
export { getBannerSettings } from "./getBannerSettings";
