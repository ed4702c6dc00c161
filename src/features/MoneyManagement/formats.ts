import { format } from "date-fns/format";
import { getLocale, useCurrencyFormat } from "@/hooks/useAccountFormats";
import { APP_LOCALE_LANGUAGE_KEY, storage } from "@/utils/storage";

type OptionalText = string | null | undefined;

/** "12 Elm Street, Apt. 4" */
export const formatAddressLines = (line1: OptionalText, line2: OptionalText): string =>
	line1 ? [line1, line2].filter(Boolean).join(", ") : "";

/** "Boise, Idaho, 83702" */
export const formatPlace = (...parts: OptionalText[]): string => parts.filter(Boolean).join(", ");

/**
 * The service sends days without a time. `new Date("2026-01-05")` would be midnight in UTC, which in America is
 * still the day before.
 */
function parseDate(text: string): Date {
	const match = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text);
	if (!match) return new Date(text);
	const [, year, month, day] = match;
	return new Date(Number(year), Number(month) - 1, Number(day));
}

/** "January 5th, 2026"; undefined if the text is no date. */
export function formatLongDate(text: OptionalText): string | undefined {
	if (!text) return undefined;
	const date = parseDate(text);
	if (Number.isNaN(date.getTime())) return undefined;
	const locale = getLocale(storage.readString(APP_LOCALE_LANGUAGE_KEY));
	return format(date, "PPP", { locale });
}

/** "$1,000", "$1,000.50"; empty for 0 or no amount. */
export function useFormatCurrencyString(amount: number | string | null | undefined): string {
	const formatCurrency = useCurrencyFormat();
	if (!Number(amount)) return "";
	return formatCurrency(amount)?.replace(".00", "") ?? "";
}
