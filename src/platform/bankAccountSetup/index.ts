/*
 * Sets up a bank account with Stripe in two steps that share one client secret: the user chooses
 * an account, then the set-up is confirmed. Stripe's results are reduced to an id, "canceled" or
 * "failed".
 */
import {
	CollectBankAccountError,
	collectBankAccountForSetup,
	confirmSetupIntent,
	SetupIntent,
} from "@stripe/stripe-react-native";
import { initializeCardLibrary } from "../cardEntry/cardEntry.native";
import type { BankAccountSetup } from "./types";

export const bankAccountSetup: BankAccountSetup = {
	async link(processor, clientSecret, { name, email }) {
		try {
			await initializeCardLibrary(processor);
			const collection = await collectBankAccountForSetup(clientSecret, {
				paymentMethodType: "USBankAccount",
				paymentMethodData: { billingDetails: { name, email } },
			});
			// Only a set-up that awaits confirmation may go on. Any other status counts as failed
			// unless the user canceled.
			if (collection.setupIntent?.status !== SetupIntent.Status.RequiresConfirmation) {
				const isCanceled = collection.error?.code === CollectBankAccountError.Canceled;
				return isCanceled ? "canceled" : "failed";
			}
			const { setupIntent, error } = await confirmSetupIntent(clientSecret, {
				paymentMethodType: "USBankAccount",
			});
			const paymentMethodId = setupIntent?.paymentMethodId;
			return error || !paymentMethodId ? "failed" : { paymentMethodId };
		} catch {
			// Also covers a card library that fails to initialise, so callers need no `catch`.
			return "failed";
		}
	},
};
