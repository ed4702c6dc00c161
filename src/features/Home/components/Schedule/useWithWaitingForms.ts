import { useMemo } from "react";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type { ScheduleCard } from "./scheduleCards";

/** A form that is complete on this phone, but still queued, doesn't count as missing. */
export function useWithWaitingForms(cards: readonly ScheduleCard[] | undefined) {
	const { queuedSubmissions } = useFormSubmissionQueue();
	return useMemo(() => {
		const complete = queuedSubmissions
			.filter(
				({ request }) =>
					request.optimisticResponse.data.submission.unansweredRequiredFieldsCount === 0,
			)
			.map(({ request }) => request.variables.visitId);
		if (complete.length === 0) return cards;
		return cards?.map((card) => {
			const waiting = complete.filter((visitId) => visitId === card.appointmentId).length;
			const missing = Math.max(0, card.incompleteJobFormsCount - waiting);
			return waiting > 0 ? { ...card, incompleteJobFormsCount: missing } : card;
		});
	}, [cards, queuedSubmissions]);
}
