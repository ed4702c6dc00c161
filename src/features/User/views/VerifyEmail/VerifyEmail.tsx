import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { canOpen, HOME_ROUTE, navigateAwayFromError, open } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { useVerifyConfrimationEmailTokenMutation } from "./useVerifyConfrimationEmailTokenMutation";

/** Where the link of a confirmation letter arrives. It draws nothing, and the person is on Home at once. */
export function VerifyEmail() {
	const { token } = (useRoute().params ?? {}) as { token?: string };
	const { user } = useUserContext();
	const { verifyConfirmationEmailToken } = useVerifyConfrimationEmailTokenMutation();
	const hasBegun = useRef(false);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
	useEffect(() => {
		if (hasBegun.current) return;
		hasBegun.current = true;
		// While the address isn't confirmed the banner stays; nothing else is told.
		if (token) verifyConfirmationEmailToken(token).catch(() => undefined);
		if (canOpen(HOME_ROUTE)) open(HOME_ROUTE);
		else navigateAwayFromError(user.admin);
	}, []);
	return null;
}
