import type { ReactNode } from "react";
import type { ViewStyle } from "react-native";

export interface ProgressBarProps {
	total: number;
	/** The number of completed units. */
	current: number;
	/** The number of units in progress, shown after the completed ones. */
	inProgress?: number;
	loading?: boolean;
	reverseTheme?: boolean;
	header?: ReactNode;
	variation?: "progress" | "stepped";
	size?: "smaller" | "small" | "base";
	UNSAFE_style?: {
		container?: ViewStyle;
		progressBarContainer?: ViewStyle;
		track?: ViewStyle;
		inProgressFill?: ViewStyle;
		fill?: ViewStyle;
		step?: ViewStyle;
	};
}
