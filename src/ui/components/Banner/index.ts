export { Banner, type BannerProps } from "./Banner";
export type { BannerStatus } from "./createBannerStyles";
