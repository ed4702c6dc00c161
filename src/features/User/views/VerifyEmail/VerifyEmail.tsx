import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useConfirmEmail } from "@/hooks/useConfirmEmail";
import { openHome } from "@/navigation/routes";

/** Confirms the address after the link in a confirmation e-mail, and opens Home. Renders nothing. */
export function VerifyEmail() {
	const { token } = (useRoute().params ?? {}) as { token?: string };
	const confirm = useConfirmEmail();
	const hasBegun = useRef(false);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
	useEffect(() => {
		if (hasBegun.current) return;
		hasBegun.current = true;
		// Until the address is confirmed, the banner stays; there is no other message.
		if (token) confirm(token);
		openHome();
	}, []);
	return null;
}
