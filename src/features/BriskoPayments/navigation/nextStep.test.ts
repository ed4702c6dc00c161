import type { RouteName } from "@/navigation/routes";
import { nextStep } from "./nextStep";

const completeStatus = { dataConsentAccepted: true, acceptedTos: true, bankAccountConnected: true };

test.each([
	["nothing is known", {}, [], "BriskoPaymentsStripeLaunch"],
	[
		"the consent is missing",
		{ ...completeStatus, dataConsentAccepted: false },
		[],
		"BriskoPaymentsStripeLaunch",
	],
	[
		"the terms are open",
		{ ...completeStatus, acceptedTos: false },
		[],
		"BriskoPaymentsStripeLaunch",
	],
	[
		"there is no bank",
		{ ...completeStatus, bankAccountConnected: false },
		[],
		"BriskoPaymentsChargesEnabled",
	],
	[
		"there is no bank, and that was said",
		{ ...completeStatus, bankAccountConnected: false },
		["BriskoPaymentsChargesEnabled"],
		"BriskoPaymentsPlaidLaunch",
	],
	["all is done", completeStatus, [], "BriskoPaymentsWelcomeScreen"],
	[
		"all is done and greeted",
		completeStatus,
		["BriskoPaymentsWelcomeScreen"],
		"BriskoPaymentsHome",
	],
])("when %s", (_, status, viewedRoutes: string[], expectedRoute) => {
	const hasViewed = (route: RouteName) => viewedRoutes.includes(route);
	expect(nextStep(status, hasViewed)).toBe(expectedRoute);
});
