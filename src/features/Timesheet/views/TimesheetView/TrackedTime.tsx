import { memo, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { useSecondsTick } from "@/components/RunningClock";
import { Text, Typography } from "@/tessaline";
import { getFormattedHoursAndMinutes, timerDurationFormat } from "@/utils/format";
import { useProfileFlow } from "@/utils/profiling";
import { useClocking } from "../../hooks/useClocking";
import { useTrackedTime } from "../../hooks/useTrackedTime";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { messages } from "./messages";

interface Props {
	timesheetEntries: readonly MappedTimesheetEntry[];
	/** False until the phone or the service knows this day's entries. */
	isTotalKnown: boolean;
}

/** The day's total, updated while a timer is running. */
export const TrackedTime = memo(function TrackedTime({ timesheetEntries, isTotalKnown }: Props) {
	const { formatMessage } = useIntl();
	const { isClockedIn } = useClocking();
	const { dayTotalSeconds, tickingTimer } = useTrackedTime({ timesheetEntries });
	useSecondsTick(tickingTimer !== undefined);
	useProfileFlow({
		flowName: "PRESS_CLOCK_IN_OUT",
		stepName: `RENDER_DISPLAY_TRACKED_TIME clockedIn:${isClockedIn}`,
		logFlow: true,
	});

	const totalMinutes = Math.floor(dayTotalSeconds / 60);
	return (
		<View style={styles.total}>
			<Text variation="subdued" level="textSupporting">
				{formatMessage(messages.trackedTimeHeading)}
			</Text>
			{isClockedIn && isTotalKnown ? (
				<RunningTotal minutes={totalMinutes} />
			) : (
				<Typography size="larger" fontWeight="bold" color="heading" testID="trackedTime">
					{isTotalKnown ? timerDurationFormat(totalMinutes) : "–"}
				</Typography>
			)}
		</View>
	);
});

function RunningTotal({ minutes }: { minutes: number }) {
	const [hours, minutesOfHour] = getFormattedHoursAndMinutes(minutes);
	return (
		<View testID="runningTimer">
			<Typography size="larger" fontWeight="bold" color="interactive" testID="trackedTime">
				{hours}
				<BlinkingColon />
				{minutesOfHour}
			</Typography>
		</View>
	);
}

function BlinkingColon() {
	const [isVisible, setIsVisible] = useState(true);
	useEffect(() => {
		const timer = setInterval(() => setIsVisible((wasVisible) => !wasVisible), 1000);
		return () => clearInterval(timer);
	}, []);
	return (
		<Typography
			size="larger"
			fontWeight="bold"
			color="interactive"
			UNSAFE_style={{ textStyle: isVisible ? undefined : styles.hidden }}
		>
			:
		</Typography>
	);
}

const styles = StyleSheet.create({
	/** On the smallest phones, the label wraps and leaves space for the button. */
	total: { flexShrink: 1 },
	hidden: { opacity: 0 },
});
