import { isSameDay } from "date-fns";
import { format } from "date-fns/format";
import { createContext, memo, useContext } from "react";
import { useIntl } from "react-intl";
import { Pressable, View } from "react-native";
import {
	getDayLabel,
	getSelectableDayProps,
} from "@/components/CalendarDatePicker/dayAccessibility";
import { getLocale } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Typography } from "@/tessaline";
import { startProfilingFlow } from "@/utils/profiling";
import { useObservedValue } from "@/utils/useObservedValue";
import type { MiniWeekApi } from "./useMiniWeekApiRef";

/** Whether the day's page is the visible one. */
export const IsPageVisibleContext = createContext(true);

interface DayContentProps {
	date: Date;
	isSelected?: boolean;
	isToday: boolean;
}

function DayContent({ date, isSelected = false, isToday }: DayContentProps) {
	const styles = useStyles();
	const { locale } = useIntl();
	const defaultColor = isToday ? "green" : "heading";
	return (
		<>
			<Typography
				size="smaller"
				lineHeight="minuscule"
				color="textSecondary"
				align="center"
				allowFontScaling={false}
				selectable={false}
			>
				{format(date, "eeeee", { locale: getLocale(locale) }).toUpperCase()}
			</Typography>
			<View style={[styles.number, isSelected && styles.selected]}>
				<Typography
					fontWeight="semiBold"
					lineHeight="tight"
					color={isSelected ? "textReverse" : defaultColor}
					allowFontScaling={false}
					selectable={false}
				>
					{date.getDate()}
				</Typography>
				{isToday && !isSelected ? <View style={styles.today} /> : null}
			</View>
		</>
	);
}

export function NonPressableDay({ date, isToday }: Omit<DayContentProps, "isSelected">) {
	const styles = useStyles();
	const { locale } = useIntl();
	return (
		<View accessible accessibilityLabel={getDayLabel(date, locale)} style={styles.day}>
			<DayContent date={date} isToday={isToday} />
		</View>
	);
}

interface PressableDayProps {
	date: Date;
	isToday: boolean;
	selectedDate: MiniWeekApi["selectedDate"];
	onSelect: (date: Date) => void;
}

const isSamePressableDay = (one: PressableDayProps, other: PressableDayProps) =>
	+one.date === +other.date &&
	one.isToday === other.isToday &&
	one.selectedDate === other.selectedDate &&
	one.onSelect === other.onSelect;

/**
 * Memoized, since the strip renders all its pages again whenever it adds one. Only the two days that a
 * selection affects are rerendered.
 */
export const PressableDay = memo(function PressableDay({
	date,
	isToday,
	selectedDate,
	onSelect,
}: PressableDayProps) {
	const styles = useStyles();
	const { locale } = useIntl();
	const isPageVisible = useContext(IsPageVisibleContext);
	const isSelected = useObservedValue(selectedDate, () => isSameDay(selectedDate.value, date));
	return (
		<Pressable
			{...getSelectableDayProps({ date, isSelected, locale })}
			tabIndex={isPageVisible ? 0 : -1}
			style={styles.day}
			onPress={() => {
				startProfilingFlow("SCHEDULE_SELECT_DATE");
				selectedDate.next(date);
				onSelect(date);
			}}
		>
			<DayContent date={date} isSelected={isSelected} isToday={isToday} />
		</Pressable>
	);
}, isSamePressableDay);

const useStyles = buildThemedStyles((tokens) => ({
	day: { flex: 1, alignItems: "center", paddingTop: tokens["space-smaller"] },
	number: {
		width: 36,
		height: 36,
		marginTop: tokens["space-smaller"],
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-circle"],
	},
	// As in the calendar, the selected day is dark.
	selected: { backgroundColor: tokens["color-heading"] },
	today: {
		position: "absolute",
		bottom: 2,
		left: 10,
		right: 10,
		height: 2,
		backgroundColor: tokens["color-interactive"],
	},
}));
