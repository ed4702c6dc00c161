import { isSameDay } from "date-fns";
import { memo } from "react";
import { View } from "react-native";
import { ScheduleShadow } from "@/components/ScheduleShadow";
import { useToday } from "@/providers/Account";
import { buildThemedStyles } from "@/tessaline";
import { ClockInOutButton } from "../../components/ClockInOutButton";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { TrackedTime } from "./TrackedTime";

interface Props {
	date: Date;
	timesheetEntries: readonly MappedTimesheetEntry[];
	/** False until the phone or the service knows this day's entries. */
	isTotalKnown: boolean;
}

/** The day's total and, for today, the button to clock in or out. */
export const TimesheetMidbar = memo(function TimesheetMidbar({
	date,
	timesheetEntries,
	isTotalKnown,
}: Props) {
	const styles = useStyles();
	const today = useToday();
	const runningEntry = timesheetEntries.find(({ ticking }) => ticking);
	return (
		<View>
			<View style={styles.bar}>
				<TrackedTime timesheetEntries={timesheetEntries} isTotalKnown={isTotalKnown} />
				{isSameDay(date, today) ? (
					<ClockInOutButton visitTimerActive={Boolean(runningEntry?.visitId)} />
				) : null}
			</View>
			<ScheduleShadow />
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		minHeight: 76,
		gap: tokens["space-base"],
		paddingHorizontal: 18,
		paddingVertical: tokens["space-slim"],
		borderTopWidth: tokens["border-base"],
		borderBottomWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		backgroundColor: tokens["color-surface"],
	},
}));
