import { createPaymentMethod, createToken, initStripe } from "@stripe/stripe-react-native";
import { type CardEntry, type CardProcessor, NO_PAYMENT_METHOD_ID } from "./types";

let initializedAccount = "";
/** Initialises the library for an account. It handles one account at a time. */
export async function initializeCardLibrary({ publishableKey, stripeAccountId }: CardProcessor) {
	const account = JSON.stringify([publishableKey, stripeAccountId]);
	if (initializedAccount === account) return;
	await initStripe({ publishableKey, stripeAccountId });
	initializedAccount = account;
}

const withoutMissingValues = <Details extends object>(details: Details) =>
	Object.fromEntries(Object.entries(details).filter(([, value]) => value != null));

export const cardEntry: CardEntry = {
	async createPaymentMethod(processor, { address, ...billing }) {
		await initializeCardLibrary(processor);
		const { paymentMethod, error } = await createPaymentMethod({
			paymentMethodType: "Card",
			paymentMethodData: {
				billingDetails: {
					...withoutMissingValues(billing),
					address: address && withoutMissingValues(address),
				},
			},
		});
		if (error) throw new Error(error.message);
		if (!paymentMethod?.id) throw new Error(NO_PAYMENT_METHOD_ID);
		return paymentMethod.id;
	},

	async createBankToken(processor, details) {
		await initializeCardLibrary(processor);
		const { token, error } = await createToken({ type: "BankAccount", ...details });
		if (error) throw new Error(error.message);
		return token.id;
	},
};
