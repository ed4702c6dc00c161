import { addDays, differenceInSeconds, max, min, startOfDay } from "date-fns";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Text, Typography } from "@/tessaline";
import { timerDurationFormat } from "@/utils/format";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { messages } from "./messages";

interface Props {
	entries: readonly MappedTimesheetEntry[];
	date: Date;
}

/** The day's total, without what lies before and after its midnights. */
function trackedMinutes(entries: readonly MappedTimesheetEntry[], date: Date): number {
	const start = startOfDay(date);
	const end = addDays(start, 1);
	const seconds = entries.map(({ zonedStartAt, zonedEndAt }) =>
		Math.max(0, differenceInSeconds(min([zonedEndAt, end]), max([zonedStartAt, start]))),
	);
	return Math.floor(seconds.reduce((sum, one) => sum + one, 0) / 60);
}

export function TrackedTime({ entries, date }: Props) {
	const { formatMessage } = useIntl();
	return (
		<View>
			<Text variation="subdued" level="textSupporting">
				{formatMessage(messages.trackedTimeHeading)}
			</Text>
			<Typography size="larger" fontWeight="bold" color="heading" testID="trackedTime">
				{timerDurationFormat(trackedMinutes(entries, date))}
			</Typography>
		</View>
	);
}
