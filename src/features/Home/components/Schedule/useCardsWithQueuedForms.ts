import { useMemo } from "react";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type { ScheduleCard } from "./scheduleCards";

/** A form that is complete on this phone, but still queued, doesn't count as missing. */
export function useCardsWithQueuedForms(cards: readonly ScheduleCard[] | undefined) {
	const { queuedSubmissions } = useFormSubmissionQueue();
	return useMemo(() => {
		const completeSubmissions = queuedSubmissions.filter(({ request }) => {
			const { submission } = request.optimisticResponse.data;
			return submission.unansweredRequiredFieldsCount === 0;
		});
		if (completeSubmissions.length === 0) return cards;
		const visitIds = completeSubmissions.map(({ request }) => request.variables.visitId);
		return cards?.map((card) => {
			const queuedFormsCount = visitIds.filter((id) => id === card.appointmentId).length;
			if (queuedFormsCount === 0) return card;
			const missingFormsCount = Math.max(0, card.incompleteJobFormsCount - queuedFormsCount);
			return { ...card, incompleteJobFormsCount: missingFormsCount };
		});
	}, [cards, queuedSubmissions]);
}
