import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useConfirmEmail } from "@/hooks/useConfirmEmail";
import { canOpen, currentLayout, HOME_ROUTE, open, tabRoutes } from "@/navigation/routes";

/** Leads whoever has followed the link of a confirmation letter to Home. It draws nothing. */
export function VerifyEmail() {
	const { token } = (useRoute().params ?? {}) as { token?: string };
	const confirm = useConfirmEmail();
	const hasBegun = useRef(false);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
	useEffect(() => {
		if (hasBegun.current) return;
		hasBegun.current = true;
		// While the address isn't confirmed the banner stays; nothing else is told.
		if (token) confirm(token);
		// Two of the layouts have no Home: there it is the first tab.
		const [firstTab = HOME_ROUTE] = tabRoutes(currentLayout());
		open(canOpen(HOME_ROUTE) ? HOME_ROUTE : firstTab);
	}, []);
	return null;
}
