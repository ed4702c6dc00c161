import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

/** The newest payout first. All older ones are paid. */
const newestStatuses = ["PENDING", "IN_TRANSIT", "PAID", "PAID", "FAILED", "PAID", "CANCELED"];

export const seed: Seed["seed"] = (db, { now, business, large }) => {
	if (business.settings.empty || ["demo", "start"].includes(business.pointOfSale ?? "")) {
		// A point of sale checks this once both steps of the set-up are done.
		db.create("CallToAction", { id: "pos_payments_ready_cta", timesShown: 0, shouldShow: true });
		return;
	}
	db.create(
		"PaymentsAccount",
		{
			consentedAt: instantInDays(now, -400, 9),
			termsAcceptedAt: Date.parse(instantInDays(now, -400, 9)),
			chargesEnabled: true,
			connectedAccountOriginPlatform: "brisko_online",
			// Payouts go to the business's own account with Brisko.
			bankName: "Brisko Money",
			bankLast4: "6789",
		},
		"own",
	);
	const payoutCount = large ? 1000 : 16;
	for (let index = 0; index < payoutCount; index++) {
		db.create(
			"PayoutRecord",
			{
				status: newestStatuses[index] ?? "PAID",
				grossAmount: 18_650 + ((index * 7919) % 240_000),
				arrivalDate: instantInDays(now, 2 - 2 * index, 8),
				payoutMethod: index % 5 === 3 ? "instant" : "standard",
				moneyAccountId: idOf("MoneyManagementAccount", "greenfield"),
			},
			`payout ${index}`,
		);
	}
};
