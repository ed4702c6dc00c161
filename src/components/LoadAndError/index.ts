export { ActivityIndicator } from "@/tessaline";
export { ErrorBanner, type ErrorBannerProps, useErrorToShow } from "./ErrorBanner";
export { getErrorMessage, type ViewError } from "./getErrorMessage";
export { LoadAndError, type LoadAndErrorProps, Loading } from "./LoadAndError";
export {
	LocalErrorProvider,
	useInternalLoadAndErrorStateContext,
	useLocalErrorUpdaterContext,
} from "./LocalErrorProvider";
