import type { RouteName } from "@/navigation/routes";
import { nextStep } from "./nextStep";

const done = { dataConsentAccepted: true, acceptedTos: true, bankAccountConnected: true };

test.each([
	["nothing is known", {}, [], "BriskoPaymentsStripeLaunch"],
	[
		"the consent is missing",
		{ ...done, dataConsentAccepted: false },
		[],
		"BriskoPaymentsStripeLaunch",
	],
	["the terms are open", { ...done, acceptedTos: false }, [], "BriskoPaymentsStripeLaunch"],
	[
		"there is no bank",
		{ ...done, bankAccountConnected: false },
		[],
		"BriskoPaymentsChargesEnabled",
	],
	[
		"there is no bank, and that was said",
		{ ...done, bankAccountConnected: false },
		["BriskoPaymentsChargesEnabled"],
		"BriskoPaymentsPlaidLaunch",
	],
	["all is done", done, [], "BriskoPaymentsWelcomeScreen"],
	["all is done and greeted", done, ["BriskoPaymentsWelcomeScreen"], "BriskoPaymentsHome"],
])("when %s", (_, status, viewed, expected) => {
	expect(nextStep(status, (route: RouteName) => (viewed as RouteName[]).includes(route))).toBe(
		expected,
	);
});
