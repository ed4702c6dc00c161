import { AUTH0_SIGN_UP_ROUTE, open, SIGN_UP_ROUTE } from "@/navigation/routes";
import { settings } from "@/platform/settings";

/** Where "Sign Up Free" leads in this build. */
export function useLegacyOrAuth0SignUp() {
	const auth0SignUpEnabled = settings.AUTH0_ENABLED === "true";
	return {
		auth0SignUpEnabled,
		handleSignUpPress: () => open(auth0SignUpEnabled ? AUTH0_SIGN_UP_ROUTE : SIGN_UP_ROUTE),
	};
}
