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
	const getStepState = (unit: number) => {
		if (unit <= current) return "completed";
		return unit <= current + inProgress ? "in-progress" : "incomplete";
	};
	const stepStyles = {
		completed: styles.completedStep,
		"in-progress": styles.stepInProgress,
		incomplete: undefined,
	};
	return (
		<View
			testID="progressbar-container"
			style={[styles.bar, sizeStyles.stepped, UNSAFE_style?.progressBarContainer]}
		>
			{Array.from({ length: Math.max(0, total) }, (_, index) => {
				const stepState = getStepState(index + 1);
				return (
					<View
						key={index}
						testID={`progress-step-${stepState}`}
						style={[
							styles.step,
							index < total - 1 && styles.stepGap,
							color !== undefined && { backgroundColor: color },
							!loading && stepStyles[stepState],
							UNSAFE_style?.step,
						]}
					/>
				);
			})}
		</View>
	);
}
