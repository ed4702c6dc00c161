import type { HeaderOptions } from "@/components/NavigationHeader";

const collapsedContainerStyle = { width: 0, paddingHorizontal: 0, overflow: "hidden" } as const;

/** Only the logo, centred in the header. */
export const centralizedLogoHeaderOptions: HeaderOptions = {
	gestureEnabled: false,
	headerLeftContainerStyle: collapsedContainerStyle,
	headerRightContainerStyle: collapsedContainerStyle,
};

/** The same, above a screen that renders nothing meanwhile. */
export const detachedCentralizedLogoHeaderOptions: HeaderOptions = {
	...centralizedLogoHeaderOptions,
	freezeOnBlur: true,
};
