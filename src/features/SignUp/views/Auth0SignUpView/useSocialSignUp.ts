import { useState } from "react";
import { useIntl } from "react-intl";
import { SESSION_NOT_CREATED } from "@/modules/Authentication/hooks";
import { alerts } from "@/platform/alerts";
import { recordErrorLog } from "@/utils/logging";
import {
	type Connection,
	NO_CREDENTIALS,
	type SocialSignUpError,
	useAuth0SignUp,
} from "../../hooks";
import { messages } from "../../messages";

/** Signs up with Google or Apple, and shows why it failed. */
export function useSocialSignUp(onSuccess: (connection: Connection) => void) {
	const { formatMessage } = useIntl();
	const { signUp } = useAuth0SignUp();
	const [isSigningUp, setIsSigningUp] = useState(false);

	const handleError = (error: Partial<SocialSignUpError>, connection: Connection) => {
		const { message, reason } = error;
		recordErrorLog("Auth0 social signup failed", { reason: reason ?? message, source: connection });
		const isCancelled = message === NO_CREDENTIALS;
		if (isCancelled) return;
		// The only message that isn't for the user.
		const isSessionMissing = message === SESSION_NOT_CREATED;
		alerts.alert(
			formatMessage(messages.signUpErrorDefault),
			isSessionMissing ? formatMessage(messages.networkError) : message,
		);
	};

	const socialSignUp = async (connection: Connection) => {
		setIsSigningUp(true);
		try {
			await signUp(connection);
			onSuccess(connection);
		} catch (error) {
			handleError(error as Partial<SocialSignUpError>, connection);
		} finally {
			setIsSigningUp(false);
		}
	};
	return { socialSignUp, isSigningUp };
}
