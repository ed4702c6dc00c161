import { isSameDay } from "date-fns";
import { format } from "date-fns/format";
import { createContext, useCallback, useContext, useSyncExternalStore } from "react";
import { useIntl } from "react-intl";
import { Platform, Pressable, View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { useAccountContext } from "@/providers/Account";
import { buildThemedStyles, Typography } from "@/tessaline";
import { accountToday } from "@/utils/format";
import { startProfilingFlow } from "@/utils/profiling";
import type { MiniWeekApi } from "./useMiniWeekApiRef";

/** Whether the day's page is the one in sight. */
export const IsShownContext = createContext(true);

function useLabel(date: Date): string {
	const { locale } = useIntl();
	return format(date, "MMMM dd yyyy", { locale: getLocale(locale) });
}

function DayContent({ date, isSelected }: { date: Date; isSelected: boolean }) {
	const styles = useStyles();
	const { locale } = useIntl();
	const isCurrent = isSameDay(date, accountToday(useAccountContext().account.timezone.name));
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
					color={isSelected ? "textReverse" : isCurrent ? "green" : "heading"}
					allowFontScaling={false}
					selectable={false}
				>
					{date.getDate()}
				</Typography>
				{isCurrent && !isSelected ? <View style={styles.today} /> : null}
			</View>
		</>
	);
}

export function NonPressableDay({ date }: { date: Date }) {
	return (
		<View accessible accessibilityLabel={useLabel(date)} style={useStyles().day}>
			<DayContent date={date} isSelected={false} />
		</View>
	);
}

interface PressableDayProps {
	date: Date;
	selectedDate: MiniWeekApi["selectedDate"];
	onSelect: (date: Date) => void;
}

/** Only the two days that a choice concerns are drawn again. */
export function PressableDay({ date, selectedDate, onSelect }: PressableDayProps) {
	const styles = useStyles();
	const subscribe = useCallback(
		(listener: () => void) => {
			const subscription = selectedDate.subscribe(listener);
			return () => subscription.unsubscribe();
		},
		[selectedDate],
	);
	const isSelected = useSyncExternalStore(subscribe, () => isSameDay(selectedDate.value, date));
	return (
		<Pressable
			// Browsers know no such button; there it tells that it is pressed.
			accessibilityRole={Platform.OS === "web" ? "button" : "togglebutton"}
			accessibilityLabel={useLabel(date)}
			accessibilityValue={{ text: format(date, "EEEE", { locale: getLocale(useIntl().locale) }) }}
			accessibilityState={{ selected: isSelected }}
			{...{ "aria-pressed": isSelected }}
			tabIndex={useContext(IsShownContext) ? 0 : -1}
			style={styles.day}
			onPress={() => {
				startProfilingFlow("SCHEDULE_SELECT_DATE");
				selectedDate.next(date);
				onSelect(date);
			}}
		>
			<DayContent date={date} isSelected={isSelected} />
		</Pressable>
	);
}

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
