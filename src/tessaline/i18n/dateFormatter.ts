import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { enUS } from "date-fns/locale/en-US";
import { es } from "date-fns/locale/es";

/** Formats an instant in a time zone; the phone's if that is unknown. An invalid date gives "". */
export function dateFormatter(
	instant: Date | number | string,
	pattern: string,
	{ locale, timeZone }: { locale: string; timeZone?: string },
): string {
	const date = new Date(instant);
	if (Number.isNaN(date.getTime())) return "";
	const inZone = new TZDate(date.getTime(), timeZone);
	return format(Number.isNaN(inZone.getTime()) ? date : inZone, pattern, {
		locale: locale === "es" ? es : enUS,
	});
}
