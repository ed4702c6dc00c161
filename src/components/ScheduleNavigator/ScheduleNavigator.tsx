/*
 * Renders a pressable header with the selected day, written in the caller's pattern, and an arrow
 * for the calendar's state. The day and the open state come from the session store, so this
 * component keeps no state of its own. A press only toggles the stored state; showing the calendar
 * itself is left to others.
 */
import { format } from "date-fns/format";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { useCalendarIsOpen, useSelectedDate } from "@/providers/SessionStore";
import { buildThemedStyles, capitalize, Icon, PressableRow, Typography } from "@/tessaline";
import { messages } from "./messages";

/** Shows the month of the selected day in a header, and opens or closes the calendar below. */
export function ScheduleNavigator({ format: pattern }: { format: string }) {
	const { formatMessage, locale } = useIntl();
	const [selectedDate] = useSelectedDate();
	// The second element of the tuple is skipped, since only the current state and the toggle are
	// needed.
	const [isOpen, , toggle] = useCalendarIsOpen();
	const styles = useStyles();
	// Spanish month names are written in lower case, so "diciembre" has to become "Diciembre" to
	// serve as a heading. The same text is the row's accessibility label.
	const text = capitalize(format(selectedDate, pattern, { locale: getLocale(locale) }));
	return (
		<PressableRow
			accessibilityLabel={text}
			accessibilityState={{ expanded: isOpen }}
			style={styles.row}
			onPress={() => toggle()}
		>
			<Typography
				accessibilityRole="header"
				size="larger"
				lineHeight="large"
				fontWeight="bold"
				color="heading"
				allowFontScaling={false}
				selectable={false}
			>
				{text}
			</Typography>
			<View accessibilityLabel={formatMessage(messages.collapseCalendarA11yLabel)}>
				<Icon name={isOpen ? "arrowUp" : "arrowDown"} color="heading" />
			</View>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center", minHeight: 48, gap: tokens["space-smaller"] },
}));
