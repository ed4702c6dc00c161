import { useIntl } from "react-intl";
import { View } from "react-native";
import { useRunningSeconds } from "@/components/RunningClock";
import { buildThemedStyles, Icon, Typography } from "@/tessaline";
import { formatSecondsAsStopwatch } from "@/utils/format";
import { messages } from "./messages";

export const ACTIVE_TIMER_WIDTH = 70;

interface Props {
	/** Seconds tracked on the visit before. */
	visitDurationTotal: number;
	/** ISO 8601 */
	startAt: string;
	variant?: "completed";
}

/** The time on a visit whose timer runs. */
export function ListActiveTimer({ visitDurationTotal, startAt, variant }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const runningSeconds = useRunningSeconds(startAt);
	const time = formatSecondsAsStopwatch(visitDurationTotal + runningSeconds);
	const isCompleted = variant === "completed";
	return (
		<View
			collapsable={false}
			accessibilityLabel={`${formatMessage(messages.activeTimer)} ${time}`}
			style={styles.timer}
		>
			<View style={styles.time}>
				<Typography
					size="small"
					lineHeight="tight"
					fontWeight="semiBold"
					color={isCompleted ? "base" : "interactive"}
					maxLines="single"
					allowFontScaling={false}
					selectable={false}
					UNSAFE_style={{ textStyle: { fontVariant: ["tabular-nums"] } }}
				>
					{time}
				</Typography>
			</View>
			<Icon name="timer" size="small" color={isCompleted ? "greyBlue" : "interactive"} />
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({
	// If there is no room, the icon moves above the time.
	timer: { flexDirection: "row", flexWrap: "wrap-reverse", alignItems: "center" },
	time: { width: ACTIVE_TIMER_WIDTH },
}));
