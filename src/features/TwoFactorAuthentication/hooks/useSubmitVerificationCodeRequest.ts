import { useCallback, useState } from "react";
import { claimAccessToken } from "./claimAccessToken";

/** Verifies the second factor with the texted code. */
export function useSubmitVerificationCodeRequest() {
	const [isTwoFactorVerified, setIsTwoFactorVerified] = useState(false);
	const submitVerificationCode = useCallback(async (tfa_code: string) => {
		await claimAccessToken({
			path: "/tokens/verify",
			params: { tfa_code },
			offlineError: "Failed to submit one time passcode",
		});
		setIsTwoFactorVerified(true);
	}, []);
	return { submitVerificationCode, isTwoFactorVerified };
}
