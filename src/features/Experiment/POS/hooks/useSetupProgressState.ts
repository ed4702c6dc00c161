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
	isLoaded: boolean;
	/** Payments aren't offered to this user or business. */
	isUnavailable: boolean;
	stripe: StripeSetupState;
	plaid: PlaidSetupState;
}

interface SetupStatus {
	nextRequiredAction?: string | null;
	bankAccountConnected?: boolean | null;
	hostedOnboardingCompleted?: boolean | null;
	acceptedTos?: boolean | null;
	pendingVerification?: boolean | null;
	shouldShowBriskoPaymentsEntryPoint?: boolean;
}

function calculateStripeState(setupStatus: SetupStatus): StripeSetupState {
	if (setupStatus.hostedOnboardingCompleted) return StripeSetupState.COMPLETE;
	if (setupStatus.pendingVerification) return StripeSetupState.PENDING_VERIFICATION;
	if (setupStatus.nextRequiredAction === "complete_hosted_onboarding")
		return StripeSetupState.IN_PROGRESS;
	if (setupStatus.nextRequiredAction !== "verification_needed") return StripeSetupState.NOT_STARTED;
	return setupStatus.acceptedTos
		? StripeSetupState.ADDITIONAL_VERIFICATION
		: StripeSetupState.IN_PROGRESS;
}

function calculatePlaidState(setupStatus: SetupStatus): PlaidSetupState {
	if (setupStatus.nextRequiredAction === "fix_bank_account") return PlaidSetupState.BROKEN;
	return setupStatus.bankAccountConnected ? PlaidSetupState.COMPLETE : PlaidSetupState.NOT_STARTED;
}

export function calculateProgressState(setupStatus: SetupStatus): SetupProgress {
	const isLoaded = setupStatus.hostedOnboardingCompleted !== undefined;
	if (setupStatus.shouldShowBriskoPaymentsEntryPoint === false)
		return {
			isLoaded,
			isUnavailable: true,
			stripe: StripeSetupState.NOT_STARTED,
			plaid: PlaidSetupState.NOT_STARTED,
		};
	return {
		isLoaded,
		isUnavailable: false,
		stripe: calculateStripeState(setupStatus),
		plaid: calculatePlaidState(setupStatus),
	};
}

/**
 * How far the setup of payments is. Needs a `SetUpProvider`. `refetch` fetches it once if all steps are done,
 * else it polls.
 */
export function useSetupProgressState() {
	const setupStatus = useSetUpContext();
	const { refetchSetUpData, refetchOnce } = useSetUpRefreshContext();
	const { shouldShowBriskoPaymentsEntryPoint } = useShouldShowBriskoPayments();
	/** The account is only queried once a screen calls `refetch`. */
	const [needsAccount, setNeedsAccount] = useState(false);
	const accountQuery = useBriskoPaymentsManagedAccountQuery({ skip: !needsAccount });
	const { pendingVerification } = accountQuery.data?.briskoPaymentsManagedAccount ?? {};

	const { nextRequiredAction, bankAccountConnected, hostedOnboardingCompleted, acceptedTos } =
		setupStatus;
	const progress = useMemo(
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

	const latestRef = useLatest({ progress, needsAccount, refetchAccount: accountQuery.refetch });
	const refetch = useCallback(() => {
		const latest = latestRef.current;
		const isSetupComplete =
			latest.progress.stripe === StripeSetupState.COMPLETE &&
			latest.progress.plaid === PlaidSetupState.COMPLETE;
		// The query itself reports a failure.
		if (latest.needsAccount) latest.refetchAccount().catch(() => undefined);
		else setNeedsAccount(true);
		if (isSetupComplete) void refetchOnce();
		else void refetchSetUpData();
	}, [refetchOnce, refetchSetUpData]);
	return { state: progress, refetch };
}
