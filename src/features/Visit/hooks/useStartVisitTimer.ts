import { logTimerError, useTimerWrite } from "@/features/Timesheet";
import { VISIT_TIMER_START } from "@/graphql/documents";
import { useRetryableMutation } from "@/graphql/offline";
import { visitTimerStartOptions } from "@/graphql/submit";
import { useEncodedUserId } from "@/providers/User";
import { profileFlow } from "@/utils/profiling";

interface TimerStart {
	startAt: Date;
	/** The user's latest entry for this visit, whose time continues. */
	lastTimeSheetEntryForVisit?: { visitDurationTotal: number };
}

/** Starts the signed-in user's timer on a visit. It works offline and doesn't wait for the service. */
export function useStartVisitTimer(visitId: string) {
	const userId = useEncodedUserId() ?? "";
	const { writer, recordTimerChange } = useTimerWrite();
	const [sendStart] = useRetryableMutation(VISIT_TIMER_START);

	return ({ startAt, lastTimeSheetEntryForVisit }: TimerStart): void => {
		const startOptions = visitTimerStartOptions({
			visitId,
			userId,
			writer,
			startAt,
			spent: lastTimeSheetEntryForVisit?.visitDurationTotal,
		});
		void recordTimerChange(
			sendStart(startOptions).then(({ data, error }) => {
				profileFlow("START_VISIT_TIMER", "Completed mutation");
				logTimerError("Error starting Visit timer:", data?.visitStartTimer?.userErrors, error);
				return data?.visitStartTimer ?? {};
			}),
			startAt,
		);
	};
}
