import { useCallback, useMemo, useState } from "react";
import {
	useBriskoPaymentsManagedAccountQuery,
	useSetUpContext,
	useSetUpRefreshContext,
} from "@/features/BriskoPayments/forScreens";
import { useShouldShowBriskoPayments } from "@/hooks/useShouldShowBriskoPayments";
import { useLatest } from "@/utils/useLatest";

/** The state of the card processor's setup. */
export const StripeSetupState = {
	NOT_STARTED: "not_started",
	IN_PROGRESS: "in_progress",
	PENDING_VERIFICATION: "pending_verification",
	ADDITIONAL_VERIFICATION: "additional_verification",
	COMPLETE: "complete",
} as const;
export type StripeSetupState = (typeof StripeSetupState)[keyof typeof StripeSetupState];

/** The state of the bank account's setup. */
export const PlaidSetupState = {
	NOT_STARTED: "not_started",
	COMPLETE: "complete",
	BROKEN: "broken",
} as const;
export type PlaidSetupState = (typeof PlaidSetupState)[keyof typeof PlaidSetupState];

export interface SetupProgress {
	/** Whether the setup's state is loaded. Before that, neither demo nor setup is offered. */
	isKnown: boolean;
	/** Payments aren't offered to this user or business. */
	isUnavailable: boolean;
	stripe: StripeSetupState;
	plaid: PlaidSetupState;
}

interface SetupFacts {
	nextRequiredAction?: string | null;
	bankAccountConnected?: boolean | null;
	hostedOnboardingCompleted?: boolean | null;
	acceptedTos?: boolean | null;
	pendingVerification?: boolean | null;
	shouldShowBriskoPaymentsEntryPoint?: boolean;
}

function calculateStripeState(facts: SetupFacts): StripeSetupState {
	if (facts.hostedOnboardingCompleted) return StripeSetupState.COMPLETE;
	if (facts.pendingVerification) return StripeSetupState.PENDING_VERIFICATION;
	if (facts.nextRequiredAction === "complete_hosted_onboarding")
		return StripeSetupState.IN_PROGRESS;
	if (facts.nextRequiredAction !== "verification_needed") return StripeSetupState.NOT_STARTED;
	return facts.acceptedTos
		? StripeSetupState.ADDITIONAL_VERIFICATION
		: StripeSetupState.IN_PROGRESS;
}

function calculatePlaidState(facts: SetupFacts): PlaidSetupState {
	if (facts.nextRequiredAction === "fix_bank_account") return PlaidSetupState.BROKEN;
	return facts.bankAccountConnected ? PlaidSetupState.COMPLETE : PlaidSetupState.NOT_STARTED;
}

export function calculateProgressState(facts: SetupFacts): SetupProgress {
	const isKnown = facts.hostedOnboardingCompleted !== undefined;
	return facts.shouldShowBriskoPaymentsEntryPoint === false
		? {
				isKnown,
				isUnavailable: true,
				stripe: StripeSetupState.NOT_STARTED,
				plaid: PlaidSetupState.NOT_STARTED,
			}
		: {
				isKnown,
				isUnavailable: false,
				stripe: calculateStripeState(facts),
				plaid: calculatePlaidState(facts),
			};
}

/**
 * How far the setup of payments is. Needs a `SetUpProvider`. `refetch` fetches it once if all steps are done,
 * else it polls.
 */
export function useSetupProgressState() {
	const status = useSetUpContext();
	const { refetchSetUpData, refetchOnce } = useSetUpRefreshContext();
	const { shouldShowBriskoPaymentsEntryPoint } = useShouldShowBriskoPayments();
	const [asksForAccount, setAsksForAccount] = useState(false);
	const account = useBriskoPaymentsManagedAccountQuery({ skip: !asksForAccount });
	const { pendingVerification } = account.data?.briskoPaymentsManagedAccount ?? {};

	const { nextRequiredAction, bankAccountConnected, hostedOnboardingCompleted, acceptedTos } =
		status;
	const state = useMemo(
		() =>
			calculateProgressState({
				nextRequiredAction,
				bankAccountConnected,
				hostedOnboardingCompleted,
				acceptedTos,
				pendingVerification,
				shouldShowBriskoPaymentsEntryPoint,
			}),
		[
			nextRequiredAction,
			bankAccountConnected,
			hostedOnboardingCompleted,
			acceptedTos,
			pendingVerification,
			shouldShowBriskoPaymentsEntryPoint,
		],
	);

	const latest = useLatest({ state, asksForAccount, refetchAccount: account.refetch });
	const refetch = useCallback(() => {
		const { state, asksForAccount, refetchAccount } = latest.current;
		const isDone =
			state.stripe === StripeSetupState.COMPLETE && state.plaid === PlaidSetupState.COMPLETE;
		if (asksForAccount) void refetchAccount().catch(() => undefined);
		else setAsksForAccount(true);
		void (isDone ? refetchOnce() : refetchSetUpData());
	}, [refetchOnce, refetchSetUpData]);
	return { state, refetch };
}
