import { useMemo } from "react";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type { ScheduleCard } from "./scheduleCards";

/** A form that is complete on this phone, but still queued, doesn't count as missing. */
export function useCardsWithQueuedForms(cards: readonly ScheduleCard[] | undefined) {
	const { queuedSubmissions } = useFormSubmissionQueue();
	return useMemo(() => {
		const completedVisitIds = queuedSubmissions
			.filter(
				({ request }) =>
					request.optimisticResponse.data.submission.unansweredRequiredFieldsCount === 0,
			)
			.map(({ request }) => request.variables.visitId);
		if (completedVisitIds.length === 0) return cards;
		return cards?.map((card) => {
			const queuedFormsCount = completedVisitIds.filter(
				(visitId) => visitId === card.appointmentId,
			).length;
			const missingFormsCount = Math.max(0, card.incompleteJobFormsCount - queuedFormsCount);
			return queuedFormsCount > 0 ? { ...card, incompleteJobFormsCount: missingFormsCount } : card;
		});
	}, [cards, queuedSubmissions]);
}
