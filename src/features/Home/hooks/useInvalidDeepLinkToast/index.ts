export {
	deepLinkEmitter,
	InvalidDeepLinkNavigationReason,
	useInvalidDeepLinkToast,
} from "./useInvalidDeepLinkToast";
