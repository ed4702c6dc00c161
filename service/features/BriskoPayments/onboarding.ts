import { createOnboarding } from "../../core/onboarding";
import { paymentsAccountOf } from "./account";

export const { newOnboarding, rest } = createOnboarding("payments_onboarding", ({ db }) => {
	db.update(paymentsAccountOf({ db }), {
		termsAcceptedAt: Date.now(),
		chargesEnabled: true,
		connectedAccountOriginPlatform: "brisko_mobile",
	});
});
