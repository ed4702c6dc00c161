export { BriskoAIButton } from "./BriskoAIButton";
export { CountBadge } from "./CountBadge";
export { LogoHeaderDark, LogoHeaderLight } from "./LogoHeader";
export { NavigationHeader } from "./NavigationHeader";
export { NavigationHeaderBadge } from "./NavigationHeaderBadge";
export { HEADER_HEIGHT, headerIdOf, titleOf } from "./ScreenHeader";
export { ScrolledScreen } from "./scrolledScreens";
export { SheetScreen } from "./sheetScreens";
export {
	type HeaderOptions,
	standardHeader,
	useBuildBriskoLogoHeaderOptions,
	useBuildDarkBriskoLogoHeaderOptions,
	useBuildHeaderOptions,
	useBuildWizardModalHeaderOptions,
} from "./useBuildHeaderOptions";
export { useModalHeader } from "./useModalHeader";
export { useModalTitle } from "./useModalTitle";
