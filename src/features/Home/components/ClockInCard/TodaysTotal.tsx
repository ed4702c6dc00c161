import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSecondsTick } from "@/components/RunningClock";
import { type useTimesheetEntries, useTrackedTime } from "@/features/Timesheet";
import { useToday } from "@/providers/Account";
import { buildThemedStyles, Text, Typography } from "@/tessaline";
import { formatSecondsAsStopwatch } from "@/utils/format";
import { messages } from "./messages";

interface Props {
	entries: ReturnType<typeof useTimesheetEntries>["timesheetEntries"];
	/** False until the phone or the service knows today's entries. */
	isTotalKnown: boolean;
}

/** The time worked today. Of the clock-in card, only this rerenders every second. */
export function TodaysTotal({ entries, isTotalKnown }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const today = useToday();
	const { dayTotalSeconds, tickingTimer } = useTrackedTime({
		timesheetEntries: entries,
		date: today,
	});
	useSecondsTick(tickingTimer !== undefined);
	if (isTotalKnown && !entries.length)
		return (
			<View style={styles.total}>
				<Typography fontWeight="bold" color="heading">
					{formatMessage(messages.letsGetStarted)}
				</Typography>
			</View>
		);
	return (
		<View style={styles.total}>
			<Text variation="subdued">{formatMessage(messages.todaysTotal)}</Text>
			<Typography
				fontWeight="semiBold"
				color="heading"
				UNSAFE_style={{ textStyle: { fontVariant: ["tabular-nums"] } }}
			>
				{isTotalKnown ? formatSecondsAsStopwatch(dayTotalSeconds) : "–"}
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({
	total: {
		minHeight: 32,
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
	},
}));
