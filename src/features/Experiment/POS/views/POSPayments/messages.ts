import type { MessageDescriptor } from "react-intl";

const view = "features.Experiment.POS.views.POSPayments" as const;

export const messages = {
	paymentsTitle: { id: `${view}.paymentsTitle`, defaultMessage: "Payments" },
	tryPaymentDemoButtonLabel: {
		id: `${view}.tryPaymentDemoButtonLabel`,
		defaultMessage: "Try a Payment Demo",
	},
} satisfies Record<string, MessageDescriptor>;
