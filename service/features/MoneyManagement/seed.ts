import { instantInDays } from "../../core/dates";
import type { Seed } from "../../core/types";
import { approvedApplication } from "./application";
import { createSampleCards } from "./sampleCards";
import { createSampleTransactions } from "./sampleTransactions";

export const needs: Seed["needs"] = ["User"];

export const seed: Seed["seed"] = (db, { now, business }) => {
	// An empty business has not applied yet.
	if (business.settings.empty) return;
	db.create("MoneyApplication", approvedApplication);
	db.create(
		"MoneyManagementAccount",
		{
			accountNumber: "000123456789",
			routingNumber: "042000314",
			businessNameOnCard: "Greenfield Lawn",
			isPayoutAccount: true,
			opensAt: instantInDays(now, -200),
		},
		"greenfield",
	);
	db.create(
		"MoneyManagementPaymentMethod",
		{
			stripePaymentMethodId: "pm_test_bank_FirstIdahoBank_checking_6789",
			bankName: "First Idaho Bank",
			accountType: "checking",
			last4: "6789",
		},
		"First Idaho Bank",
	);
	createSampleCards(db, now);
	createSampleTransactions(db, now);
};
