import { useCallback, useEffect, useRef, useState } from "react";
import { SessionRiskEventName } from "@/graphql/enums";
import { recordEvent } from "@/utils/analytics";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import { useSessionRiskEventMutation } from "../hooks/useSessionRiskEventMutation";
import { eventBriskoPaymentsStripeOnboardingCompleted } from "../setUpEvents";
import { hasProgressed, type SetUpStatus, toSetUpStatus } from "./setUpStatus";
import type { useBriskoPaymentsSetUpQuery } from "./useBriskoPaymentsSetUpQuery";

const POLLING_INTERVAL_MS = 750;
/** The card processor notifies the service within seconds. After more polls, the user must have stopped half-way. */
const MAX_POLLS = 6;
/** On a slow connection, polling ends after this time instead. */
const POLLING_TIMEOUT_MS = 10_000;

type Refetch = ReturnType<typeof useBriskoPaymentsSetUpQuery>["refetch"];

/**
 * Polls the status of the set-up until a step is completed, or for some seconds. Calls of `refetchSetUpData` meanwhile
 * share the result.
 */
export function useSetUpPolling(status: SetUpStatus, refetch: Refetch) {
	const { recordSessionRiskEvent } = useSessionRiskEventMutation();
	const [isPollingData, setIsPollingData] = useState(false);
	const latestStatusRef = useLatest(status);
	const pollingRef = useRef<Promise<SetUpStatus>>(undefined);

	// Not `useIsMounted`: screens start polling in their first effect, which runs before this one.
	const isUnmountedRef = useRef(false);
	useEffect(() => {
		isUnmountedRef.current = false;
		return () => {
			isUnmountedRef.current = true;
		};
	}, []);

	const poll = useCallback(async () => {
		const initialStatus = latestStatusRef.current;
		const endsAt = Date.now() + POLLING_TIMEOUT_MS;
		let newStatus = initialStatus;
		let comparedStatus: SetUpStatus | undefined;
		for (let pollCount = 0; pollCount < MAX_POLLS && Date.now() < endsAt; pollCount++) {
			if (isUnmountedRef.current) break;
			await pause(POLLING_INTERVAL_MS);
			const response = await refetch().catch(() => undefined);
			if (!response?.data) continue;
			newStatus = toSetUpStatus(response.data);
			// The user's consent has just changed `nextRequiredAction` too, which must not end the polling.
			comparedStatus ??= { ...initialStatus, nextRequiredAction: newStatus.nextRequiredAction };
			if (hasProgressed(comparedStatus, newStatus)) break;
		}
		if (initialStatus.acceptedTos === false && newStatus.acceptedTos) {
			recordEvent(eventBriskoPaymentsStripeOnboardingCompleted);
			recordSessionRiskEvent(SessionRiskEventName.BRISKO_PAYMENTS_ONBOARDED).catch(() => undefined);
		}
		return newStatus;
	}, [refetch, recordSessionRiskEvent]);

	const refetchSetUpData = useCallback(() => {
		if (!pollingRef.current) {
			setIsPollingData(true);
			pollingRef.current = poll().finally(() => {
				pollingRef.current = undefined;
				setIsPollingData(false);
			});
		}
		return pollingRef.current;
	}, [poll]);

	return { isPollingData, refetchSetUpData };
}
