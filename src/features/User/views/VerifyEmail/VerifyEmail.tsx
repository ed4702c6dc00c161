import { useEffect } from "react";
import { useConfirmEmail } from "@/hooks/useConfirmEmail";
import { openHome, useParams } from "@/navigation/routes";

/** Confirms the address after the link in a confirmation e-mail, and opens Home. Renders nothing. */
export function VerifyEmail() {
	const { token } = useParams("VerifyEmail");
	const confirmEmail = useConfirmEmail();
	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
	useEffect(() => {
		// Until the address is confirmed, the banner stays; there is no other message.
		if (token) confirmEmail(token);
		openHome();
	}, []);
	return null;
}
