import type { ViewInstance } from "react-native";

export function focusScreenReader(view: ViewInstance): void {
	const element = view as unknown as HTMLElement;
	element.tabIndex = -1;
	element.focus({ preventScroll: true });
}

/** Browsers don't reveal whether a screen reader is used. */
export const useIsScreenReaderEnabled = (): boolean => false;
