import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { canOpen, currentLayout, HOME_ROUTE, open, tabRoutes } from "@/navigation/routes";
import { useVerifyConfrimationEmailTokenMutation } from "./useVerifyConfrimationEmailTokenMutation";

/** Where the link of a confirmation letter arrives. It draws nothing, and the person is on Home at once. */
export function VerifyEmail() {
	const { token } = (useRoute().params ?? {}) as { token?: string };
	const { verifyConfirmationEmailToken } = useVerifyConfrimationEmailTokenMutation();
	const hasBegun = useRef(false);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
	useEffect(() => {
		if (hasBegun.current) return;
		hasBegun.current = true;
		// While the address isn't confirmed the banner stays; nothing else is told.
		if (token) verifyConfirmationEmailToken(token).catch(() => undefined);
		// Two of the layouts have no Home: there it is the first tab.
		const [firstTab = HOME_ROUTE] = tabRoutes(currentLayout());
		open(canOpen(HOME_ROUTE) ? HOME_ROUTE : firstTab);
	}, []);
	return null;
}
