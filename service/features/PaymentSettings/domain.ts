import { idOf } from "../../core/records";
import type { Domain, Row } from "../../core/types";

const offers = (way: "ACH" | "CREDIT_CARD", on: "quote" | "invoice") => (settings: Row) =>
	settings[`${on}PaymentOptionPreference`].includes(way);

export const fields: Domain["fields"] = {
	BriskoPaymentsSettings: {
		achLimits: () => ({
			singleTransactionLimit: 1_000_000,
			twentyFourHourTransactionLimit: 1_500_000,
			monthTransactionLimit: 5_000_000,
			tier: 1,
		}),
		achUsage: () => ({ last24Hours: 0, last30Days: 184_000 }),
		creditCardLimits: () => ({
			singleTransactionLimit: 2_500_000,
			twentyFourHourTransactionLimit: 2_500_000,
			weekTransactionLimit: 5_000_000,
			monthTransactionLimit: 10_000_000,
		}),
		creditCardUsage: () => ({ last24Hours: 31_085, last7Days: 92_500, last30Days: 418_000 }),
		invoiceAllowPortelloAchPayments: offers("ACH", "invoice"),
		invoiceAllowPortelloCreditCardPayments: offers("CREDIT_CARD", "invoice"),
		quoteAllowPortelloAchPayments: offers("ACH", "quote"),
		quoteAllowPortelloCreditCardPayments: offers("CREDIT_CARD", "quote"),
		canToggleAchPayments: () => true,
		canToggleAmexPayments: () => true,
		canRequestAchLimitIncrease: () => true,
	},
};

export const query: Domain["query"] = {
	briskoPaymentsSetting: ({ id }, { db }) => db.get(idOf("BriskoPaymentsSetting", id)),
	briskoPaymentsSettings: (_, { db }) => db.get(idOf("BriskoPaymentsSettings", "own")),
	briskoPaymentsFees: () => ({
		ach: { percent: 1, centsPerCharge: 0 },
		creditCard: { percent: 2.9, centsPerCharge: 30 },
	}),
	accountPlanInfo: () => ({ mobileCardReaderRate: { percent: 2.7, centsPerCharge: 30 } }),
};
