import type { Seed } from "../../core/types";

/** The settings of a new payments account. */
const settings = {
	PAYMENT_NOTIFICATION: true,
	AUTO_SEND_EMAIL_RECEIPT: true,
	PAY_QUOTE_DEPOSITS: true,
	PAY_INVOICES: true,
	MANDATORY_CARD_ON_FILE: false,
	MANDATORY_PAYMENT_METHOD_ON_FILE: false,
	ALLOW_ACH_PAYMENTS: true,
	ALLOW_TIPS: true,
	AMERICAN_EXPRESS_PAYMENTS: true,
};

export const seed: Seed["seed"] = (db) => {
	for (const [name, enabled] of Object.entries(settings))
		db.create("BriskoPaymentsSetting", { enabled }, name);
	db.create(
		"BriskoPaymentsSettings",
		{
			invoicePaymentOptionPreference: "ACH_AND_CREDIT_CARD",
			quotePaymentOptionPreference: "ACH_AND_CREDIT_CARD",
		},
		"own",
	);
};
