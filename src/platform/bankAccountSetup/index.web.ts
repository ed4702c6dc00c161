/*
 * Simulates the bank set-up in a browser without contacting the card processor. The outcome comes
 * from `outside`, or from the user through an alert.
 */
import { alerts } from "../alerts";
import { outside, simulateStep } from "../outside";
import type { BankAccountSetup, BankSetupOutcome } from "./types";

declare module "../outside" {
	interface Questions {
		/** With "a choice" an alert lets the user choose. */
		"which bank account is set up?": "a sample account" | "none" | "a broken one" | "a choice";
	}
}

/** The stand-in service reads the account from the id. */
const createSampleAccount = () => ({
	paymentMethodId: `pm_test_bank_SawtoothCreditUnion_savings_3307_${crypto.randomUUID()}`,
});

/**
 * The alert isn't cancelable, so it closes only through a button, and each button settles the
 * promise.
 */
const letUserChoose = () =>
	new Promise<BankSetupOutcome>((resolve) =>
		alerts.alert("Find your bank", "Stands in for the card processor's screens", [
			{ text: "Sawtooth Credit Union", onPress: () => resolve(createSampleAccount()) },
			{ text: "Let it fail", onPress: () => resolve("failed") },
			{ text: "Cancel", style: "cancel", onPress: () => resolve("canceled") },
		]),
	);

export const bankAccountSetup: BankAccountSetup = {
	async link() {
		await simulateStep();
		// "a choice" is also the default answer. "none" stands for a user who leaves, and "a
		// broken one" ends as "failed".
		const outcome = await outside.ask("which bank account is set up?", "a choice");
		if (outcome === "a sample account") return createSampleAccount();
		if (outcome === "a choice") return letUserChoose();
		return outcome === "none" ? "canceled" : "failed";
	},
};
