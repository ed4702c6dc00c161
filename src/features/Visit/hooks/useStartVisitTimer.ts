import { useTimerWrite } from "@/features/Timesheet";
import { updateCacheAfterVisitTimerStart } from "@/graphql/cache";
import { VISIT_TIMER_START } from "@/graphql/documents";
import type { VisitStartTimerMutation } from "@/graphql/documents/timeSheets.generated";
import { START_VISIT_OBJECT_TYPE, useRetryableMutation } from "@/graphql/offline";
import { randomUUID } from "@/platform/uuid";
import { useAccountContext } from "@/providers/Account";
import { useEncodedUserId } from "@/providers/User";

const TEMP_ID_PREFIX = "temp-visit-timer-";

interface StartTimer {
	startAt: Date;
	/** His latest on this visit, whose time goes on. */
	lastTimeSheetEntryForVisit?: { visitDurationTotal: number };
}

/** Starts the signed-in person's timer on a visit. It works offline, and nobody waits for the service. */
export function useStartVisitTimer(visitId: string) {
	const userId = useEncodedUserId() ?? "";
	const timezone = useAccountContext().account.timezone.name;
	const { contextOf, finish } = useTimerWrite();
	const [sendStart] = useRetryableMutation(VISIT_TIMER_START);

	return ({ startAt: startedAt, lastTimeSheetEntryForVisit }: StartTimer): void => {
		const startAt = startedAt.toISOString();
		const answer = sendStart({
			variables: { visitId, userId, startAt },
			context: { ...contextOf(START_VISIT_OBJECT_TYPE, startedAt), visitId },
			errorPolicy: "all",
			optimisticResponse: {
				visitStartTimer: {
					__typename: "VisitStartTimerPayload",
					userErrors: [],
					stoppedTimer: null,
					startedTimer: {
						__typename: "TimeSheetEntry",
						id: TEMP_ID_PREFIX + randomUUID(),
						approved: false,
						finalDuration: 0,
						note: null,
						startAt,
						ticking: true,
						visitDurationTotal: lastTimeSheetEntryForVisit?.visitDurationTotal ?? 0,
						user: { __typename: "User", id: userId },
						visit: null,
					},
				},
			} as unknown as VisitStartTimerMutation,
			update: (cache, mutationData) =>
				updateCacheAfterVisitTimerStart({
					cache,
					timezone,
					visitId,
					mutationData,
					authenticatedUserId: userId,
				}),
		});
		void finish(
			answer.then(({ data }) => data?.visitStartTimer ?? {}),
			startedAt,
		);
	};
}
