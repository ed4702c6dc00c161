import {
	CollectBankAccountError,
	collectBankAccountForSetup,
	confirmSetupIntent,
	SetupIntent,
} from "@stripe/stripe-react-native";
import { workFor } from "../cardEntry/cardEntry.native";
import type { BankAccountSetup } from "./types";

export const bankAccountSetup: BankAccountSetup = {
	async link(processor, clientSecret, { name, email }) {
		try {
			await workFor(processor);
			const collected = await collectBankAccountForSetup(clientSecret, {
				paymentMethodType: "USBankAccount",
				paymentMethodData: { billingDetails: { name, email } },
			});
			if (collected.setupIntent?.status !== SetupIntent.Status.RequiresConfirmation) {
				const isCanceled = collected.error?.code === CollectBankAccountError.Canceled;
				return isCanceled ? "canceled" : "failed";
			}
			const { setupIntent, error } = await confirmSetupIntent(clientSecret, {
				paymentMethodType: "USBankAccount",
			});
			const paymentMethodId = setupIntent?.paymentMethodId;
			return error || !paymentMethodId ? "failed" : { paymentMethodId };
		} catch {
			return "failed";
		}
	},
};
