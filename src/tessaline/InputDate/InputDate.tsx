import { useTessalineContext } from "../context";
import { DateTimeField } from "../DateTimeField";
import { useTessalineI18n } from "../i18n";
import { fromWallClock, toWallClock } from "../i18n/wallClock";
import type { InputDateProps } from "./types";

/** Some records store a day without a time. */
const isDayOnly = (text: string) => /^\d{4}-\d{2}-\d{2}$/.test(text);

function startOfDay(instant: Date, timeZone: string): Date {
	const wallClock = toWallClock(instant, timeZone);
	wallClock.setUTCHours(0, 0, 0, 0);
	return fromWallClock(wallClock, timeZone);
}

/** A date in the account's format. The value is the day's first instant in the account's zone. */
export function InputDate({
	placeholder,
	clearable = "always",
	minDate,
	maxDate,
	...props
}: InputDateProps) {
	const { t, locale, formatDate } = useTessalineI18n();
	const { timeZone } = useTessalineContext();
	return (
		<DateTimeField
			{...props}
			mode="date"
			placeholder={placeholder ?? t("date")}
			clearable={clearable}
			prefix={{ icon: "calendar" }}
			parse={(text) => (isDayOnly(text) ? fromWallClock(new Date(text), timeZone) : new Date(text))}
			format={formatDate}
			getStart={() => (maxDate && maxDate.getTime() < Date.now() ? maxDate : new Date())}
			picker={{
				testID: "inputDate-Picker",
				locale,
				minimumDate: minDate,
				maximumDate: maxDate,
			}}
			toValue={(picked, current) => {
				const day = startOfDay(picked, timeZone);
				const isSameDay = current && startOfDay(current, timeZone).getTime() === day.getTime();
				return isSameDay ? current : day;
			}}
		/>
	);
}
