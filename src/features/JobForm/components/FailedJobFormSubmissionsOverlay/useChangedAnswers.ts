import { useEffect, useRef } from "react";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import { useAskAboutAnswer } from "../../hooks/useAskAboutAnswer";

/** Asks about forms that wait, one answer after the other, where somebody else has answered meanwhile. */
export function useChangedAnswers(): void {
	const { queuedSubmissions, chooseAnswer } = useFormSubmissionQueue();
	const ask = useAskAboutAnswer();
	const isAsking = useRef(false);
	const asking = queuedSubmissions.find(({ status }) => status === "asking");
	const first = asking?.changed?.[0];

	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer
	useEffect(() => {
		if (!asking || !first || isAsking.current) return;
		isAsking.current = true;
		void ask.current(asking.request, first).then((answer) => {
			isAsking.current = false;
			chooseAnswer(asking.id, first, answer);
		});
	}, [asking?.id, first?.name]);
}
