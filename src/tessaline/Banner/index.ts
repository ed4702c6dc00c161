export { Banner } from "./Banner";
export { BannerIcon } from "./BannerIcon";
export type * from "./types";
