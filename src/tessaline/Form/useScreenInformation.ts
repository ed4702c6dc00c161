import { useTessalineContext } from "../context";
import { useFreeSpace, useInsets } from "../platform/safeArea";
import { useTessalineTheme } from "../theme";

export const KEYBOARD_TOP_PADDING_AUTO_SCROLL = 20;

/** What a form measures itself against. */
export function useScreenInformation() {
	const { height: windowHeight } = useFreeSpace();
	const { headerHeight } = useTessalineContext();
	const insets = useInsets();
	return { windowHeight, headerHeight: headerHeight + KEYBOARD_TOP_PADDING_AUTO_SCROLL, insets };
}

/** What the phone's lower bar needs beyond the room that the save bar has anyway. */
export function useBottomPadding(): number {
	const { tokens } = useTessalineTheme();
	return Math.max(0, useScreenInformation().insets.bottom - tokens["space-base"]);
}
