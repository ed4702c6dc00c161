import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { enUS } from "date-fns/locale/en-US";
import { es } from "date-fns/locale/es";

/** The instant as a clock on the wall of that zone shows it; an unknown zone gives the phone's own. */
export function dateFormatter(
	instant: Date | number | string,
	pattern: string,
	{ locale, timeZone }: { locale: string; timeZone?: string },
): string {
	const inZone = new TZDate(new Date(instant).getTime(), timeZone);
	return format(Number.isNaN(inZone.getTime()) ? new Date(instant) : inZone, pattern, {
		locale: locale === "es" ? es : enUS,
	});
}
