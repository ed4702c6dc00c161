import { useApolloClient } from "@apollo/client/react";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useRef,
	useState,
} from "react";
import { SessionRiskEventName } from "@/graphql/enums";
import { useAccountContext } from "@/providers/Account";
import { recordEvent } from "@/utils/analytics";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import { useSessionRiskEventMutation } from "../hooks/useSessionRiskEventMutation";
import { eventBriskoPaymentsStripeOnboardingCompleted } from "../setUpEvents";
import { hasMovedOn, nothingDone, type SetUpStatus, toSetUpStatus } from "./setUpStatus";
import {
	BRISKO_PAYMENTS_SET_UP_QUERY,
	useBriskoPaymentsSetUpQuery,
} from "./useBriskoPaymentsSetUpQuery";

const INTERVAL = 750;
/** The card processor notifies the service within seconds. After more polls, the user must have stopped half-way. */
const MAX_ANSWERS = 6;
/** On a slow connection, polling ends after this time instead. */
const PATIENCE = 10_000;

interface SetUpRefresh {
	isPollingData: boolean;
	/** Polls until a step is completed, or for some seconds. Resolves with the latest status. */
	refetchSetUpData: () => Promise<SetUpStatus>;
	/** Why there is no status yet. */
	error: Error | undefined;
	/** Updates the status with what the service has just said in another answer. */
	confirm: (confirmed: Partial<SetUpStatus>) => void;
	/** Refetches once, without a loading state. */
	refetchOnce: () => Promise<SetUpStatus | undefined>;
}

const unknown: SetUpStatus = { phone: {}, contactInfo: {} };

const SetUpContext = createContext<SetUpStatus>(unknown);
const SetUpRefreshContext = createContext<SetUpRefresh>({
	isPollingData: false,
	refetchSetUpData: async () => unknown,
	error: undefined,
	confirm: () => undefined,
	refetchOnce: async () => undefined,
});

export const useSetUpContext = () => useContext(SetUpContext);
export const useSetUpRefreshContext = () => useContext(SetUpRefreshContext);

/** Provides the progress of the set-up to all its screens. */
export function SetUpProvider({ children }: PropsWithChildren) {
	const { data, loading, error, refetch } = useBriskoPaymentsSetUpQuery();
	const { recordSessionRiskEvent } = useSessionRiskEventMutation();
	const { account, refetchAccount } = useAccountContext();
	const [isPollingData, setIsPollingData] = useState(false);
	const status = useMemo(() => toSetUpStatus(data, loading), [data, loading]);
	const latest = useLatest(status);
	// The menu, quotes and invoices read from the account whether clients can pay online.
	const isEnabled = useLatest(account.briskoPaymentsEnabled);
	useEffect(() => {
		if (status.acceptedTos && !isEnabled.current) void refetchAccount();
	}, [status.acceptedTos, refetchAccount]);
	const running = useRef<Promise<SetUpStatus>>(undefined);
	const isGone = useRef(false);
	useEffect(() => {
		isGone.current = false;
		return () => {
			isGone.current = true;
		};
	}, []);

	const poll = useCallback(async () => {
		const before = latest.current;
		const end = Date.now() + PATIENCE;
		let now = before;
		let known = before;
		for (let answers = 0; answers < MAX_ANSWERS && Date.now() < end; answers++) {
			if (isGone.current) break;
			await pause(INTERVAL);
			const answer = await refetch().catch(() => undefined);
			if (!answer?.data) continue;
			now = toSetUpStatus(answer.data);
			// The user's consent has just changed `nextRequiredAction` too, which must not end the polling.
			if (known === before) known = { ...before, nextRequiredAction: now.nextRequiredAction };
			if (hasMovedOn(known, now)) break;
		}
		if (before.acceptedTos === false && now.acceptedTos) {
			recordEvent(eventBriskoPaymentsStripeOnboardingCompleted);
			recordSessionRiskEvent(SessionRiskEventName.BRISKO_PAYMENTS_ONBOARDED).catch(() => undefined);
		}
		return now;
	}, [refetch, recordSessionRiskEvent]);

	const refetchSetUpData = useCallback(() => {
		if (!running.current) {
			setIsPollingData(true);
			running.current = poll().finally(() => {
				running.current = undefined;
				setIsPollingData(false);
			});
		}
		return running.current;
	}, [poll]);

	const refetchOnce = useCallback(async () => {
		const answer = await refetch().catch(() => undefined);
		return answer?.data && toSetUpStatus(answer.data);
	}, [refetch]);
	const { cache } = useApolloClient();
	const confirm = useCallback(
		({ phone, contactInfo, loading: _, ...progress }: Partial<SetUpStatus>) => {
			cache.updateQuery({ query: BRISKO_PAYMENTS_SET_UP_QUERY }, (known) => {
				if (!known) return undefined;
				const before = known.briskoPaymentsMobileSignUpProgress;
				return {
					...known,
					briskoPaymentsMobileSignUpProgress: { ...nothingDone, ...before, ...progress },
				};
			});
		},
		[cache],
	);
	const problem = data ? undefined : error;
	const refresh = useMemo(
		() => ({ isPollingData, refetchSetUpData, error: problem, confirm, refetchOnce }),
		[isPollingData, refetchSetUpData, problem, confirm, refetchOnce],
	);
	return (
		<SetUpContext value={status}>
			<SetUpRefreshContext value={refresh}>{children}</SetUpRefreshContext>
		</SetUpContext>
	);
}
