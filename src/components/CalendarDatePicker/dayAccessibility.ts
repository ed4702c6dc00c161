import { format } from "date-fns/format";
import { Platform } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { formatDay } from "@/utils/format";

/** A day as screen readers say it. */
export const getDayLabel = (date: Date | number, locale: string): string =>
	formatDay(date, "MMMM dd yyyy", getLocale(locale));

interface SelectableDay {
	date: Date | number;
	isSelected: boolean;
	locale: string;
}

/** What screen readers say about a day that a press selects. */
export const getSelectableDayProps = ({ date, isSelected, locale }: SelectableDay) => ({
	// Browsers don't know this role: there, `aria-pressed` is used.
	accessibilityRole: Platform.OS === "web" ? ("button" as const) : ("togglebutton" as const),
	accessibilityLabel: getDayLabel(date, locale),
	accessibilityValue: { text: format(date, "EEEE", { locale: getLocale(locale) }) },
	// Without `checked`, Android would announce the selected day as "off".
	accessibilityState: {
		selected: isSelected,
		checked: Platform.OS === "android" ? isSelected : undefined,
	},
	"aria-pressed": isSelected,
});
