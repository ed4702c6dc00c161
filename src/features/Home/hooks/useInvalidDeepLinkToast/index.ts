export {
	showMoneyScreenUnavailable,
	useInvalidDeepLinkToast,
} from "./useInvalidDeepLinkToast";
