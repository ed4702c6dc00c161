import { parseISO } from "date-fns";
import { getNoonOfDay, toOutgoingDate } from "@/utils/format";

/** The invoice is issued on the day that it is sent. */
export const DATE_SENT = "date-sent";
/** A date that the user picks, for the issue or the payment. */
export const CUSTOM_DATE = "custom";

/** The start of a stored day in the account's time zone, independent of the phone's. */
export const toAccountDay = (day: string | null | undefined, timeZone: string): Date | undefined =>
	day ? toOutgoingDate(timeZone)(parseISO(day.slice(0, 10))) : undefined;

/** Converts a form's date for the service. Undefined unless the select above it is set to "custom". */
export const toSubmittedDate = (
	date: Date | null | undefined,
	isCustom: boolean,
	timeZone: string,
): string | undefined => (isCustom && date ? getNoonOfDay(date, timeZone) : undefined);

/** The number of days to pay. Undefined for a custom due date. */
export const parseInvoiceNet = (invoiceNet: string | null | undefined): number | undefined =>
	invoiceNet && invoiceNet !== CUSTOM_DATE ? Number.parseInt(invoiceNet, 10) : undefined;
