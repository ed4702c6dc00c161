/*
 * Checks who is sent to onboarding, starting from a complete account and changing one or two
 * fields per case.
 */
import { getOnboardingStatus, REQUIRED_ACTIVE_FEATURES } from "./onboardingStatus";

const openAccountResult = {
	briskoPaymentsManagedAccount: {
		capabilities: {
			treasury: "active",
			us_bank_account_ach_payments: "active",
			card_issuing: "active",
		},
		informationDueNow: [],
	},
	moneyManagementAccount: { id: "1", activeFeatures: REQUIRED_ACTIVE_FEATURES },
	moneyManagementCardHolders: {
		nodes: [{ id: "2", user: { id: "maya" }, cards: { nodes: [{ id: "3" }] } }],
	},
};

// Null and empty differ: with an open account, null holders or null cards are tolerated, but an
// empty list of holders means that there is no card. Without an account, null isn't tolerated
// either.
test.each([
	["returns everything", {}, false],
	["leaves out the features", { moneyManagementAccount: { id: "1", activeFeatures: null } }, false],
	["leaves out the holders", { moneyManagementCardHolders: null }, false],
	[
		"leaves out a holder's cards",
		{ moneyManagementCardHolders: { nodes: [{ id: "2", user: { id: "maya" }, cards: null }] } },
		false,
	],
	["knows no card", { moneyManagementCardHolders: { nodes: [] } }, true],
	["knows no account", { moneyManagementAccount: null, moneyManagementCardHolders: null }, true],
])("an owner whose bank %s sees the money or the next step", (_, changedFields, isOnboarding) => {
	// The cast lets the fixture omit fields that the function doesn't read, such as the managed
	// account's id.
	const { onboardingChecks } = getOnboardingStatus(
		{ ...openAccountResult, ...changedFields } as never,
		"maya",
	);
	expect(onboardingChecks.shouldSeeOnboardingFlow).toBe(isOnboarding);
});
