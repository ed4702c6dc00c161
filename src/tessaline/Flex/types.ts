import type { ReactNode } from "react";
import type { ViewStyle } from "react-native";

export type FlexColumn = "grow" | "shrink";
export type FlexGap = "none" | "smallest" | "smaller" | "small" | "base" | "large";

export interface FlexProps {
	children?: ReactNode;
	/** The columns of a row. Without it, all children are in a single row. */
	template?: FlexColumn[];
	align?: ViewStyle["alignItems"];
	gap?: FlexGap;
}
