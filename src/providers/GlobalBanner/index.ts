export type { BannerData } from "./bannerOrder";
export {
	GlobalBannerProvider,
	useGlobalBannerActions,
	useGlobalBannerContext,
} from "./GlobalBannerProvider";
export { GLOBAL_MESSAGE_ID_ALLOW_LIST } from "./globalMessageIds";
