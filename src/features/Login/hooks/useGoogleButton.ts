import { useState } from "react";
import { useIntl } from "react-intl";
import type { SignInError } from "@/modules/Authentication/hooks";
import { google } from "@/platform/google";
import { FormSubmitErrorType } from "@/tessaline";
import { recordErrorLog } from "@/utils/logging";
import { messages } from "../messages";
import { useSignInWithGoogle } from "./useSignInWithGoogle";

interface Options {
	clearErrors: () => void;
	onError: (error: SignInError) => void;
}

/** The login's Google button: lets the user choose an account on the phone, and signs in with it. */
export function useGoogleButton({ clearErrors, onError }: Options) {
	const { formatMessage } = useIntl();
	const { signInWithGoogle } = useSignInWithGoogle();
	const [isSigningIn, setIsSigningIn] = useState(false);

	const handleGooglePress = async () => {
		clearErrors();
		setIsSigningIn(true);
		try {
			const phoneResult = await google.signIn();
			if ("cancelled" in phoneResult) return;
			if ("error" in phoneResult) {
				recordErrorLog("Google sign-in failed", { reason: phoneResult.error });
				onError({
					errorType: FormSubmitErrorType.NetworkError,
					networkErrors: formatMessage(messages.googleLoginFailed),
				});
				return;
			}
			await signInWithGoogle(phoneResult.token);
		} catch (error) {
			onError(error as SignInError);
		} finally {
			setIsSigningIn(false);
		}
	};
	return { handleGooglePress, isSigningIn };
}
