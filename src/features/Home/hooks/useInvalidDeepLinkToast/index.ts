export {
	tellOfMoneyScreen,
	useInvalidDeepLinkToast,
} from "./useInvalidDeepLinkToast";
