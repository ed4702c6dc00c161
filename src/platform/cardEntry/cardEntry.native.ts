import { createPaymentMethod, createToken, initStripe } from "@stripe/stripe-react-native";
import { type CardEntry, type CardProcessor, NO_PAYMENT_METHOD_ID } from "./types";

let current = "";
/** Initialises the library for an account. It handles one account at a time. */
export async function workFor({ publishableKey, stripeAccountId }: CardProcessor) {
	const wanted = JSON.stringify([publishableKey, stripeAccountId]);
	if (current === wanted) return;
	await initStripe({ publishableKey, stripeAccountId });
	current = wanted;
}

const present = <Details extends object>(details: Details) =>
	Object.fromEntries(Object.entries(details).filter(([, value]) => value != null));

export const cardEntry: CardEntry = {
	async createPaymentMethod(processor, { address, ...billing }) {
		await workFor(processor);
		const { paymentMethod, error } = await createPaymentMethod({
			paymentMethodType: "Card",
			paymentMethodData: {
				billingDetails: { ...present(billing), address: address && present(address) },
			},
		});
		if (error) throw new Error(error.message);
		if (!paymentMethod?.id) throw new Error(NO_PAYMENT_METHOD_ID);
		return paymentMethod.id;
	},

	async createBankToken(processor, details) {
		await workFor(processor);
		const { token, error } = await createToken({ type: "BankAccount", ...details });
		if (error) throw new Error(error.message);
		return token.id;
	},
};
