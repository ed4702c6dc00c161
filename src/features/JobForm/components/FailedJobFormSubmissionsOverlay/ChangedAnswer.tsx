import { useEffect } from "react";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type {
	ChangedAnswer as Changed,
	QueuedSubmission,
} from "@/providers/FormSubmissionQueue/types";
import { useAskAboutAnswer } from "../../hooks/useAskAboutAnswer";

interface ChangedAnswerProps {
	submission: QueuedSubmission;
	answer: Changed;
}

/** Asks about a queued form in which a colleague has changed the same answer. Renders nothing. */
export default function ChangedAnswer({ submission, answer }: ChangedAnswerProps) {
	const { chooseAnswer } = useFormSubmissionQueue();
	const ask = useAskAboutAnswer();
	// biome-ignore lint/correctness/useExhaustiveDependencies: once
	useEffect(() => {
		void ask
			.current(submission.request, answer)
			.then((chosen) => chooseAnswer(submission.id, answer, chosen));
	}, []);
	return null;
}
