import { differenceInCalendarMonths } from "date-fns";
import type { EnteredCard } from "@/platform/cardEntry";
import type { CardDetails } from "../../utils";

/** Whether a card ends with this month, or has ended. The year has two digits. */
export const isCardExpiringSoon = (month: number, year: number, now = new Date()): boolean =>
	differenceInCalendarMonths(new Date(2000 + year, month, 1), now) < 2;

/** The record of a card that only this phone knows. */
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
