import { type ReactNode, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useToday } from "@/providers/Account";
import { Typography } from "@/tessaline";
import { DayCell } from "./DayCell";
import { messages } from "./messages";
import { buildMonth } from "./monthGrid";
import { useStyles } from "./styles";

const weekdays = [
	messages.daySunday,
	messages.dayMonday,
	messages.dayTuesday,
	messages.dayWednesday,
	messages.dayThursday,
	messages.dayFriday,
	messages.daySaturday,
];

export function WeekRow({ children }: { children: ReactNode }) {
	const styles = useStyles();
	return <View style={styles.row}>{children}</View>;
}

export function DaysOfTheWeekRow({ startsOnMonday }: { startsOnMonday: boolean }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const weekdayNames = startsOnMonday ? [...weekdays.slice(1), ...weekdays.slice(0, 1)] : weekdays;
	return (
		<WeekRow>
			{weekdayNames.map((name) => (
				<View key={name.id} style={styles.cell}>
					<Typography
						fontWeight="semiBold"
						lineHeight="base"
						color="subdued"
						allowFontScaling={false}
						// Each day's own label includes its weekday.
						hideFromScreenReader
					>
						{formatMessage(name).toUpperCase().charAt(0)}
					</Typography>
				</View>
			))}
		</WeekRow>
	);
}

export interface GridProps {
	selectedDates: readonly Date[];
	viewingDate?: Date;
	startsOnMonday?: boolean;
	shouldShowCheckmark?: boolean;
	onSelectDate: (date: Date) => void;
}

export function CalendarDatePickerGrid({
	selectedDates,
	viewingDate,
	startsOnMonday = false,
	shouldShowCheckmark = false,
	onSelectDate,
}: GridProps) {
	const today = useToday();
	const visibleDate = viewingDate ?? selectedDates[0] ?? today;
	// A number, since an equal `Date` object would build the month again.
	const visibleTime = visibleDate.getTime();
	const weeks = useMemo(
		() => buildMonth({ viewingDate: new Date(visibleTime), startsOnMonday, selectedDates, today }),
		[visibleTime, startsOnMonday, selectedDates, today],
	);
	return (
		<View>
			<DaysOfTheWeekRow startsOnMonday={startsOnMonday} />
			{weeks.map((week) => (
				<WeekRow key={week[0]?.date.getTime()}>
					{week.map(({ date, ...day }) => (
						<DayCell
							key={date.getTime()}
							{...day}
							time={date.getTime()}
							shouldShowCheckmark={shouldShowCheckmark}
							onSelectDate={onSelectDate}
						/>
					))}
				</WeekRow>
			))}
		</View>
	);
}
