import { View } from "react-native";
import { useTessalineI18n } from "../i18n";
import { useTessalineTheme } from "../theme";
import { calculateWidth } from "./calculateWidth";
import { ProgressBarInner } from "./ProgressBarInner";
import { ProgressBarStepped } from "./ProgressBarStepped";
import { sizeStyles, useStyles } from "./styles";
import type { ProgressBarProps } from "./types";

/** Shows how many of `total` units are done, and how many are in progress. */
export function ProgressBar({
	total,
	current,
	inProgress = 0,
	loading = false,
	reverseTheme = false,
	header,
	variation = "progress",
	size = "base",
	UNSAFE_style,
}: ProgressBarProps) {
	const { t } = useTessalineI18n();
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const trackColor = reverseTheme ? undefined : tokens["color-interactive--background"];
	return (
		<View
			accessible
			accessibilityRole="progressbar"
			accessibilityLabel={t(inProgress ? "ProgressBar.inProgress" : "ProgressBar.complete", {
				current: String(current),
				total: String(total),
				inProgress: String(inProgress),
			})}
			style={UNSAFE_style?.container}
		>
			{header}
			{variation === "stepped" ? (
				<ProgressBarStepped
					total={total}
					current={current}
					color={trackColor}
					loading={loading}
					inProgress={inProgress}
					UNSAFE_style={UNSAFE_style}
				/>
			) : (
				<View
					testID="progressbar-container"
					style={[styles.bar, sizeStyles[size], UNSAFE_style?.progressBarContainer]}
				>
					<ProgressBarInner
						testID="progressbar-track"
						width={100}
						color={trackColor}
						style={UNSAFE_style?.track}
					/>
					{!loading && inProgress > 0 ? (
						<ProgressBarInner
							testID="progressbar-inprogress"
							width={calculateWidth(total, current + inProgress)}
							color={tokens["color-informative"]}
							style={UNSAFE_style?.inProgressFill}
						/>
					) : null}
					{loading ? null : (
						<ProgressBarInner
							testID="progressbar-fill"
							width={calculateWidth(total, current)}
							color={tokens["color-interactive"]}
							style={UNSAFE_style?.fill}
						/>
					)}
				</View>
			)}
		</View>
	);
}
