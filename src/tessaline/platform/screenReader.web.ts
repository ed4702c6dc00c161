import type { View } from "react-native";

export function focusScreenReader(view: View): void {
	const element = view as unknown as HTMLElement;
	element.tabIndex = -1;
	element.focus({ preventScroll: true });
}

/** Browsers don't tell pages about screen readers. */
export const useIsScreenReaderEnabled = (): boolean => false;
