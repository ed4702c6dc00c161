import type { RouteName } from "@/navigation/routes";

/** Where the set-up of payments was opened from. Each of its screens passes this on to the next. */
export interface SetUpOrigin {
	fromBannerAction?: boolean;
	fromBannerReturnRoute?: RouteName;
	fromStripeToDo?: boolean;
	fromStripeToDoReturnRoute?: RouteName;
	/** Opened to connect another bank. */
	fromPayoutAccountManagement?: boolean;
	/** The screen that opened it for that. */
	fromPayoutAccountManagementReturnToScreen?: RouteName;
}

export interface OnboardingSetup {
	url: string;
	returnUrl: string;
	refreshUrl: string;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		BriskoPaymentsHome: (SetUpOrigin & { shouldIgnoreLandingScreen?: boolean }) | undefined;
		BriskoPaymentsLandingScreen: SetUpOrigin | undefined;
		BriskoPaymentsStripeLaunch: SetUpOrigin | undefined;
		BriskoPaymentsStripeHostedOnboarding: SetUpOrigin & OnboardingSetup;
		BriskoPaymentsChargesEnabled: SetUpOrigin | undefined;
		BriskoPaymentsPlaidLaunch: SetUpOrigin | undefined;
		BriskoPaymentsManualConnectionView: SetUpOrigin | undefined;
		BriskoPaymentsWelcomeScreen: SetUpOrigin | undefined;
	}
}
