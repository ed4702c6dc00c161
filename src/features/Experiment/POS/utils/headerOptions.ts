import type { HeaderOptions } from "@/components/NavigationHeader";

const noRoom = { width: 0, paddingHorizontal: 0, overflow: "hidden" } as const;

/** Only the logo, centred in the header. */
export const centralizedLogoHeaderOptions: HeaderOptions = {
	gestureEnabled: false,
	headerLeftContainerStyle: noRoom,
	headerRightContainerStyle: noRoom,
};

/** The same, above a screen that renders nothing meanwhile. */
export const detachedCentralizedLogoHeaderOptions: HeaderOptions = {
	...centralizedLogoHeaderOptions,
	freezeOnBlur: true,
};
