import { parseISO } from "date-fns";
import { toOutgoingDate } from "@/utils/format";

/** The invoice is issued on the day that it is sent. */
export const DATE_SENT = "date-sent";
/** A day of one's own, issued or due. */
export const CUSTOM_DATE = "custom";

/** The first moment of a stored day by the account's clock, wherever the phone is. */
export const toAccountDay = (day: string | null | undefined, timeZone: string): Date | undefined =>
	day ? toOutgoingDate(timeZone)(parseISO(day.slice(0, 10))) : undefined;

/** A form's date as the service takes it, if the select above it says that it counts. */
export const toSentDate = (date: Date | null | undefined, isCustom: boolean): string | undefined =>
	isCustom && date ? date.toISOString() : undefined;

/** Days to pay; nothing for a day of one's own. */
export const readDays = (invoiceNet: string | null | undefined): number | undefined =>
	invoiceNet && invoiceNet !== CUSTOM_DATE ? Number.parseInt(invoiceNet, 10) : undefined;
