import { useTessalineContext } from "../context";
import { useFreeSpace, useInsets } from "../platform/safeArea";
import { useTessalineTheme } from "../theme";

export const KEYBOARD_TOP_PADDING_AUTO_SCROLL = 20;

/** The measurements on which a form's layout depends. */
export function useScreenInformation() {
	const { height: windowHeight } = useFreeSpace();
	const { headerHeight } = useTessalineContext();
	const insets = useInsets();
	return { windowHeight, headerHeight: headerHeight + KEYBOARD_TOP_PADDING_AUTO_SCROLL, insets };
}

/** The additional padding for the phone's lower bar, beyond the save bar's own. */
export function useBottomPadding(): number {
	const { tokens } = useTessalineTheme();
	return Math.max(0, useScreenInformation().insets.bottom - tokens["space-base"]);
}
