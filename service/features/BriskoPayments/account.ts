import { dayOf } from "../../core/dates";
import type { Context, Row } from "../../core/types";

/** The service learns this long after the card processor's page was sent that its terms were accepted. */
const ACCEPTED_TERMS_DELAY_MS = 2000;

/** Payouts arrive this many days after their first payment. */
const PAYOUT_DELAY_DAYS = 2;
const DAY_MS = 86_400_000;

/** The business's account at the card processor, empty until it is set up. */
export const paymentsAccountOf = ({ db }: Pick<Context, "db">): Row =>
	db.all("PaymentsAccount")[0] ?? db.create("PaymentsAccount", {}, "own");

export const hasAcceptedTerms = ({ termsAcceptedAt }: Row): boolean =>
	termsAcceptedAt !== undefined && Date.now() >= termsAcceptedAt + ACCEPTED_TERMS_DELAY_MS;

/** The bank that the app's browser build writes into an id without spaces: "First Idaho Bank" for "FirstIdahoBank". */
export const bankNameFromId = (bank = ""): string => bank.replace(/(?<=[a-z])(?=[A-Z])/g, " ");

/** A payout collects payments until its day has come. On that day it is on its way, and afterwards paid. */
export function payoutStatusOf({ status, arrivalDate }: Row, now: Date): string {
	const today = dayOf(now);
	const isOpen = status === "PENDING" || status === "IN_TRANSIT";
	if (!isOpen || arrivalDate >= today.end) return status;
	return arrivalDate >= today.start ? "IN_TRANSIT" : "PAID";
}

/** Adds a card payment to the next payout to the business's money account or bank. */
export function addToNextPayout(amount: number, { db, now }: Pick<Context, "db" | "now">): void {
	const moneyAccountId = db
		.all("MoneyManagementAccount")
		.find((account) => account.isPayoutAccount)?.id;
	const nextPayout = db
		.where("PayoutRecord", "moneyAccountId", moneyAccountId)
		.find((payout) => payoutStatusOf(payout, now) === "PENDING");
	const amountInCents = Math.round(amount * 100);
	if (nextPayout) {
		db.update(nextPayout, { grossAmount: nextPayout.grossAmount + amountInCents });
		return;
	}
	db.create("PayoutRecord", {
		grossAmount: amountInCents,
		status: "PENDING",
		arrivalDate: new Date(+now + PAYOUT_DELAY_DAYS * DAY_MS).toISOString(),
		payoutMethod: "standard",
		moneyAccountId,
	});
}
