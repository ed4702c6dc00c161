import { differenceInCalendarMonths } from "date-fns";
import type { EnteredCard } from "@/platform/cardEntry";
import type { CardDetails } from "../../utils";

/** Whether a card expires this month or has expired. `year` has two digits. */
export const isCardExpiringSoon = (month: number, year: number, now = new Date()): boolean =>
	differenceInCalendarMonths(new Date(2000 + year, month, 1), now) < 2;

/** The record of a card that isn't on file at the service. */
export const buildBriskoPaymentsPaymentMethod = (
	{ brand, last4, expiryMonth = 0, expiryYear = 0 }: EnteredCard,
	defaultMethod: boolean,
): CardDetails => ({
	brand,
	last4,
	expiryMonth,
	expiryYear: 2000 + expiryYear,
	defaultMethod,
	expired: false,
	expiringSoon: isCardExpiringSoon(expiryMonth, expiryYear),
	fingerprint: "",
	uuid: "",
});
