import { dayOf } from "../../core/dates";
import type { Context, Row } from "../../core/types";

/**
 * How long it takes after the card processor's page is closed until the service knows that its terms were
 * accepted.
 */
const NEWS_MS = 2000;

/** The business's account at the card processor, empty until it is set up. */
export const paymentsAccountOf = ({ db }: Pick<Context, "db">): Row =>
	db.all("PaymentsAccount")[0] ?? db.create("PaymentsAccount", {}, "own");

export const hasAcceptedTerms = ({ termsAcceptedAt }: Row): boolean =>
	termsAcceptedAt !== undefined && Date.now() >= termsAcceptedAt + NEWS_MS;

/** A payout collects payments until its day has come. On that day it is on its way, and afterwards paid. */
export function payoutStatusOf({ status, arrivalDate }: Row, now: Date): string {
	const today = dayOf(now);
	const isOpen = status === "PENDING" || status === "IN_TRANSIT";
	if (!isOpen || arrivalDate >= today.end) return status;
	return arrivalDate >= today.start ? "IN_TRANSIT" : "PAID";
}

/** Adds a card payment to the next payout to the business's money account or bank. */
export function addToNextPayout(amount: number, { db, now }: Pick<Context, "db" | "now">): void {
	const moneyAccountId = db.all("MoneyManagementAccount").find((one) => one.isPayoutAccount)?.id;
	const next = db
		.where("PayoutRecord", "moneyAccountId", moneyAccountId)
		.find((payout) => payoutStatusOf(payout, now) === "PENDING");
	const grossAmount = (next?.grossAmount ?? 0) + Math.round(amount * 100);
	if (next) db.update(next, { grossAmount });
	else
		db.create("PayoutRecord", {
			grossAmount,
			status: "PENDING",
			arrivalDate: new Date(+now + 2 * 86_400_000).toISOString(),
			payoutMethod: "standard",
			moneyAccountId,
		});
}
