import { useIntl } from "react-intl";
import { View } from "react-native";
import { useRunningSeconds } from "@/components/RunningClock";
import { Typography } from "@/tessaline";
import { formatSecondsAsStopwatch } from "@/utils/format";
import { messages } from "./messages";
import type { ScheduleCard } from "./scheduleCards";

type TrackedTime = NonNullable<ScheduleCard["timer"]>;

/** A visit's running timer. Of the card, only this rerenders every second. */
export function RunningTimer({ startAt, visitDurationTotal }: TrackedTime) {
	const { formatMessage } = useIntl();
	const runningSeconds = useRunningSeconds(startAt);
	return (
		<Stopwatch
			seconds={visitDurationTotal + runningSeconds}
			label={formatMessage(messages.activeTimerAccessibilityLabel)}
			color="interactive"
			testID="timer"
		/>
	);
}

/** A visit's tracked time, while no timer runs. */
export function TimerPlaceholder({ visitDurationTotal }: TrackedTime) {
	const { formatMessage } = useIntl();
	return (
		<Stopwatch
			seconds={visitDurationTotal}
			label={formatMessage(messages.trackedTimeAccessibilityLabel)}
			color="textSecondary"
			testID="timer-placeholder"
		/>
	);
}

interface StopwatchProps {
	seconds: number;
	label: string;
	color: "interactive" | "textSecondary";
	testID: string;
}

function Stopwatch({ seconds, label, color, testID }: StopwatchProps) {
	const time = formatSecondsAsStopwatch(seconds);
	return (
		// In the label, since a row repeats its content's labels, but no hints.
		<View accessible accessibilityLabel={`${label} ${time}`} testID={testID}>
			<Typography
				size="small"
				fontWeight="semiBold"
				color={color}
				maxLines="single"
				UNSAFE_style={{ textStyle: { fontVariant: ["tabular-nums"] } }}
			>
				{time}
			</Typography>
		</View>
	);
}
