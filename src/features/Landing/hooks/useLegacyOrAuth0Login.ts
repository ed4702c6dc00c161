import { useEffect } from "react";
import { useAuth0Login } from "@/modules/Authentication/hooks";
import { LOGIN_ROUTE, open } from "@/navigation/routes";
import { settings } from "@/platform/settings";

const openLoginForm = () => open(LOGIN_ROUTE, {});

/** How "Log In" signs in, in this build: on the identity provider's page or in the app's own form. */
export function useLegacyOrAuth0Login() {
	const auth0LoginEnabled = settings.AUTH0_ENABLED === "true";
	const { login, loading, error } = useAuth0Login();

	// A phone without a browser can't show the identity provider's page. The form opens once per error, since the user
	// couldn't go back from it otherwise.
	useEffect(() => {
		if (error?.includes("No Browser")) openLoginForm();
	}, [error]);

	return {
		auth0LoginEnabled,
		loading: auth0LoginEnabled && loading,
		handleLoginPress: auth0LoginEnabled ? login : openLoginForm,
	};
}
