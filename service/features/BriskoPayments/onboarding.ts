import { createOnboarding } from "../../core/onboarding";
import { accountOf } from "./account";

export const { newOnboarding, rest } = createOnboarding("payments_onboarding", ({ db }) => {
	db.update(accountOf({ db }), {
		termsAcceptedAt: Date.now(),
		chargesEnabled: true,
		connectedAccountOriginPlatform: "brisko_mobile",
	});
});
