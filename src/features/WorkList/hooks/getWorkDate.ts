import type { IntlShape } from "react-intl";
import { InvoiceStatusTypeEnum as InvoiceStatus } from "@/graphql/enums";
import { getLocale } from "@/hooks/useAccountFormats";
import { accountFormattedDate, shortFormattedDate } from "@/utils/format";
import { messages } from "./messages";

/** "Today" or "Dec 21", in the account's time zone. */
export function getFormattedDate(
	date: Date,
	timeZone: string,
	formatMessage: IntlShape["formatMessage"],
	language = "en-US",
): string {
	const locale = getLocale(language);
	const formatDay = (day: Date) => accountFormattedDate(day, "", timeZone, locale);
	const isToday = formatDay(date) === formatDay(new Date());
	if (isToday) return formatMessage(messages.formattedDateTodayLabel);
	return shortFormattedDate(date, timeZone, locale);
}

const unpaidStatuses: readonly string[] = [
	InvoiceStatus.AWAITING_PAYMENT,
	InvoiceStatus.PAST_DUE,
	InvoiceStatus.SENT_NOT_DUE,
];

interface DatedWork {
	updatedAt: string;
	invoiceStatus?: string | null;
	/** A calendar day ("2026-10-03"). */
	dueDate?: string | null;
}

/** The day of the last change, or the day on which an unpaid invoice is due. */
export function getWorkDate(
	{ updatedAt, invoiceStatus, dueDate }: DatedWork,
	timeZone: string,
	formatMessage: IntlShape["formatMessage"],
	language?: string,
): string {
	const isUnpaid = unpaidStatuses.includes(invoiceStatus ?? "");
	if (!dueDate || !isUnpaid)
		return getFormattedDate(new Date(updatedAt), timeZone, formatMessage, language);
	return formatMessage(messages.due, {
		date: shortFormattedDate(new Date(dueDate), "UTC", getLocale(language)),
	});
}
