import { View } from "react-native";
import { sizeStyles, useStyles } from "./styles";
import type { ProgressBarProps } from "./types";

interface ProgressBarSteppedProps
	extends Pick<ProgressBarProps, "total" | "current" | "loading" | "inProgress" | "UNSAFE_style"> {
	color?: string;
}

/** A progress bar with one segment per unit. */
export function ProgressBarStepped({
	total,
	current,
	color,
	loading = false,
	inProgress = 0,
	UNSAFE_style,
}: ProgressBarSteppedProps) {
	const styles = useStyles();
	const getState = (unit: number) => {
		if (unit <= current) return "completed";
		return unit <= current + inProgress ? "in-progress" : "incomplete";
	};
	const looks = { completed: styles.done, "in-progress": styles.underWay, incomplete: undefined };
	return (
		<View
			testID="progressbar-container"
			style={[styles.bar, sizeStyles.stepped, UNSAFE_style?.progressBarContainer]}
		>
			{Array.from({ length: Math.max(0, total) }, (_, position) => {
				const state = getState(position + 1);
				return (
					<View
						key={position}
						testID={`progress-step-${state}`}
						style={[
							styles.step,
							position < total - 1 && styles.stepGap,
							color !== undefined && { backgroundColor: color },
							!loading && looks[state],
							UNSAFE_style?.step,
						]}
					/>
				);
			})}
		</View>
	);
}
