import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type { ChangedAnswer, QueuedSubmission } from "@/providers/FormSubmissionQueue/types";
import { useOnMount } from "@/tessaline";
import { useResolveAnswerConflict } from "../../hooks/useResolveAnswerConflict";

interface AnswerConflictAlertProps {
	submission: QueuedSubmission;
	changedAnswer: ChangedAnswer;
}

/** Asks about a queued form in which a colleague has changed the same answer. Renders nothing. */
export default function AnswerConflictAlert({
	submission,
	changedAnswer,
}: AnswerConflictAlertProps) {
	const { chooseAnswer } = useFormSubmissionQueue();
	const resolveAnswerConflict = useResolveAnswerConflict();
	useOnMount(() => {
		void resolveAnswerConflict(submission.request, changedAnswer).then((chosenAnswer) =>
			chooseAnswer(submission.id, changedAnswer, chosenAnswer),
		);
	});
	return null;
}
