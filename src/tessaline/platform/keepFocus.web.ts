import type { ViewProps } from "react-native";

/**
 * For what belongs to a field: a press would take the cursor out of it, and what shows only while
 * editing would be gone before the press is over.
 */
export const keepFocus: ViewProps = {
	onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as object;
