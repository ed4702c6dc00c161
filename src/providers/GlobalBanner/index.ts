export type { BannerData } from "./bannerOrder";
export {
	GlobalBannerProvider,
	useGlobalBannerActions,
	useGlobalBannerContext,
} from "./GlobalBannerProvider";
