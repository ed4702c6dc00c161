import { calculateProgressState } from "./useSetupProgressState";

const verificationNeeded = {
	nextRequiredAction: "verification_needed",
	hostedOnboardingCompleted: false,
};

test.each([
	["nothing yet", {}, [false, "not_started", "not_started"]],
	["no start", { hostedOnboardingCompleted: false }, [true, "not_started", "not_started"]],
	[
		"a page left half-way",
		{ hostedOnboardingCompleted: false, nextRequiredAction: "complete_hosted_onboarding" },
		[true, "in_progress", "not_started"],
	],
	["a first question", verificationNeeded, [true, "in_progress", "not_started"]],
	[
		"a later question",
		{ ...verificationNeeded, acceptedTos: true },
		[true, "additional_verification", "not_started"],
	],
	[
		"a check that still runs",
		{ ...verificationNeeded, pendingVerification: true },
		[true, "pending_verification", "not_started"],
	],
	[
		"a check that is over",
		{ hostedOnboardingCompleted: true, pendingVerification: true, bankAccountConnected: true },
		[true, "complete", "complete"],
	],
	[
		"a bank that has cut the line",
		{
			hostedOnboardingCompleted: true,
			bankAccountConnected: true,
			nextRequiredAction: "fix_bank_account",
		},
		[true, "complete", "broken"],
	],
])("tells from %s how far payments are set up", (_, setupStatus, [isLoaded, stripe, plaid]) => {
	expect(calculateProgressState(setupStatus)).toEqual({
		isLoaded,
		isUnavailable: false,
		stripe,
		plaid,
	});
});

test("only a clear no makes payments unavailable", () => {
	const setupStatus = {
		hostedOnboardingCompleted: true,
		shouldShowBriskoPaymentsEntryPoint: false,
	};
	expect(calculateProgressState(setupStatus).isUnavailable).toBe(true);
});
