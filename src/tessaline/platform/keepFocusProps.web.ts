import type { ViewProps } from "react-native";

/**
 * For elements that belong to a field. Pressing them would take the focus from the field, and elements that are shown
 * only during input would disappear before the press ends.
 */
export const keepFocusProps: ViewProps = {
	onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as object;
