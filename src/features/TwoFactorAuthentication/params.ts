declare module "@/navigation/routes/params" {
	interface RouteParams {
		TwoFactorAuthenticationView: { isVerifyingNewPhone?: boolean } | undefined;
		/** The phone number in the user's profile, if any. */
		TwoFactorAuthenticationSetupView: { phoneNumber?: string } | undefined;
	}
}

export {};
