import type { ReactNode } from "react";
import type { ViewStyle } from "react-native";

export type SpaceName =
	| "none"
	| "minuscule"
	| "smallest"
	| "smaller"
	| "small"
	| "slim"
	| "base"
	| "large"
	| "larger"
	| "largest"
	| "extravagant";

export interface ContentProps {
	children?: ReactNode;
	direction?: "vertical" | "horizontal";
	/** The space around all children. */
	spacing?: SpaceName;
	/** The space between children. */
	childSpacing?: SpaceName;
	UNSAFE_style?: { container?: ViewStyle; childWrapper?: ViewStyle };
}
