export type { BannerData } from "./bannerOrder";
export {
	type BannerActions,
	GlobalBannerProvider,
	useGlobalBannerActions,
	useGlobalBannerContext,
} from "./GlobalBannerProvider";
