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
/** The card processor tells the service within seconds; after that somebody has stopped half-way. */
const MAX_ANSWERS = 6;
/** On a slow line fewer answers must do. */
const PATIENCE = 10_000;

interface SetUpRefresh {
	isPollingData: boolean;
	/** Asks until a step has ended, or for some seconds; gives what the service said last. */
	refetchSetUpData: () => Promise<SetUpStatus>;
	/** Why nothing is known yet. */
	error: Error | undefined;
	/** Takes in what the service has just said in another answer. */
	confirm: (confirmed: Partial<SetUpStatus>) => void;
	/** Asks once, in silence. */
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

/** Tells all screens of the set-up how far it has come. */
export function SetUpProvider({ children }: PropsWithChildren) {
	const { data, loading, error, refetch } = useBriskoPaymentsSetUpQuery();
	const { recordSessionRiskEvent } = useSessionRiskEventMutation();
	const { account, refetchAccount } = useAccountContext();
	const [isPollingData, setIsPollingData] = useState(false);
	const status = useMemo(() => toSetUpStatus(data, loading), [data, loading]);
	const latest = useLatest(status);
	// The menu, quotes and invoices know by the account that clients can pay online.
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
			// The consent given on the way here has changed the next action too, and ends no waiting.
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
