declare module "@/navigation/routes/params" {
	interface RouteParams {
		TwoFactorAuthenticationView: { isVerifyingNewPhone?: boolean } | undefined;
		/** The phone that the person's profile has, which may be none. */
		TwoFactorAuthenticationSetupView: { phoneNumber?: string } | undefined;
	}
}

export {};
