/**
 * The ids and English default texts of the amount step. An id added or renamed here needs the same
 * change in `messages.es.ts`, which repeats the prefix and the keys. In `demoNote` the {industry}
 * value stands directly before "services": an empty one gives "select your services", any other
 * needs a space at its end.
 */
const form = "features.Experiment.POS.views.POSCheckout.PaymentAmountForm";

export const messages = {
	heading: { id: `${form}.heading`, defaultMessage: "Payment amount" },
	amountLabel: { id: `${form}.amountLabel`, defaultMessage: "Payment amount" },
	amountHint: { id: `${form}.amountHint`, defaultMessage: "Tap to edit payment amount" },
	demoNote: {
		id: `${form}.demoNote`,
		defaultMessage: "Edit and select your {industry}services, or edit the amount above",
	},
	demoFootnote: {
		id: `${form}.demoFootnote`,
		defaultMessage: "This is a demo. No charge will be made.",
	},
	confirmAmount: { id: `${form}.confirmAmount`, defaultMessage: "Confirm Amount" },
	amountRequired: {
		id: `${form}.amountRequired`,
		defaultMessage: "Payment amount must be greater than zero",
	},
	service: { id: `${form}.service`, defaultMessage: "SERVICE" },
	price: { id: `${form}.price`, defaultMessage: "PRICE ($)" },
	priceOf: { id: `${form}.priceOf`, defaultMessage: "Price of {name}" },
	addService: { id: `${form}.addService`, defaultMessage: "Add a service" },
	customService: { id: `${form}.customService`, defaultMessage: "Custom service" },
};
