import { useState } from "react";
import { type QueuedSubmission, useFormSubmissionQueue } from "@/providers/FormSubmissionQueue";

/** The state of the forms whose save had failed when the overlay opened, while the user retries them. */
export function useRetryTracking(failedSubmissions: readonly QueuedSubmission[]) {
	const { queuedSubmissions } = useFormSubmissionQueue();
	const [isRetryInitiated, setIsRetryInitiated] = useState(false);
	const getStatus = ({ id }: QueuedSubmission) =>
		queuedSubmissions.find((submission) => submission.id === id)?.status;
	// Forms that were sent are no longer queued.
	const unsentSubmissions = failedSubmissions.filter(
		(submission) => getStatus(submission) !== undefined,
	);
	const stillFailedCount = unsentSubmissions.filter(
		(submission) => getStatus(submission) === "failed",
	).length;
	return {
		unsentSubmissions,
		isRetryInitiated,
		initiateRetry: () => setIsRetryInitiated(true),
		isRetrying: isRetryInitiated && unsentSubmissions.length > stillFailedCount,
		failedCount: isRetryInitiated ? stillFailedCount : 0,
		successCount: isRetryInitiated ? failedSubmissions.length - unsentSubmissions.length : 0,
	};
}
