import { format } from "date-fns/format";
import { getLocale, useCurrencyFormat } from "@/hooks/useAccountFormats";
import { APP_LOCALE_LANGUAGE_KEY, storage } from "@/utils/storage";

type OptionalText = string | null | undefined;

/** "12 Elm Street, Apt. 4" */
export const formatAddressLines = (line1: OptionalText, line2: OptionalText): string =>
	line1 ? [line1, line2].filter(Boolean).join(", ") : "";

/** "Boise, Idaho, 83702" */
export const formatPlace = (...parts: OptionalText[]): string => parts.filter(Boolean).join(", ");

/** Formats a day as "January 5th, 2026"; undefined for anything else. The service sends days without a time. */
export function formatLongDate(value: OptionalText): string | undefined {
	const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(value ?? "") ?? [];
	const date = year
		? new Date(Number(year), Number(month) - 1, Number(day))
		: new Date(value || Number.NaN);
	if (Number.isNaN(+date)) return undefined;
	return format(date, "PPP", { locale: getLocale(storage.readString(APP_LOCALE_LANGUAGE_KEY)) });
}

/** "$1,000", "$1,000.50"; empty for 0 or no amount. */
export function useFormatCurrencyString(amount: number | string | null | undefined): string {
	const formatted = useCurrencyFormat()(amount);
	return Number(amount) ? (formatted?.replace(".00", "") ?? "") : "";
}
