import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useConfirmEmail } from "@/hooks/useConfirmEmail";
import { openHome } from "@/navigation/routes";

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
		openHome();
	}, []);
	return null;
}
