import { useConfirmEmail } from "@/hooks/useConfirmEmail";
import { openHome, useParams } from "@/navigation/routes";
import { useOnMount } from "@/tessaline";

/** Confirms the address after the link in a confirmation e-mail, and opens Home. Renders nothing. */
export function VerifyEmail() {
	const { token } = useParams("VerifyEmail");
	const confirmEmail = useConfirmEmail();
	useOnMount(() => {
		// Until the address is confirmed, the banner stays; there is no other message.
		if (token) confirmEmail(token);
		openHome();
	});
	return null;
}
