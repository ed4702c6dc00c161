import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useLocalErrorUpdaterContext, type ViewError } from "@/components/LoadAndError";
import { type IncompleteVisitDecisionEnum, JobStatusTypeEnum } from "@/graphql/enums";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { type Job, useFreshJob } from "../../hooks";
import type { JobCloseDocument, JobReopenDocument } from "./useJobStatusChange.generated";

export const JOB_REOPEN: JobReopenDocument = gql`
	mutation JobReopen($jobId: EncodedId!) {
		data: jobReopen(jobId: $jobId) {
			job {
				id
				jobStatus
				completedAt
				updatedAt
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export const JOB_CLOSE: JobCloseDocument = gql`
	mutation jobClose($jobId: EncodedId!, $input: JobCloseInput!) {
		data: jobClose(jobId: $jobId, input: $input) {
			job {
				id
				jobStatus
				updatedAt
				completedAt
				endAt
				visits {
					nodes {
						id
						isComplete
						endAt
					}
				}
			}
			userErrors {
				path
				message
			}
		}
	}
`;

interface StatusAnswer {
	data?: { data: { userErrors: { message: string }[] } | null } | null;
}

/** Closes or reopens a job. If that fails, the screen's banner shows the error, and the result is false. */
function useStatusChange<Input>(
	jobId: string,
	isClosed: boolean,
	send: (input: Input) => Promise<StatusAnswer>,
	onClosed?: (job: Job) => void,
) {
	const onError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(jobId);

	/** Checks whether the service has made the change although its answer was lost. */
	const isDone = async () => {
		const job = await fetchJob();
		if (!job) return false;
		// A closed job that isn't invoiced yet has another status, but a date of completion.
		const isNowClosed = job.jobStatus === JobStatusTypeEnum.ARCHIVED || Boolean(job.completedAt);
		return isNowClosed === isClosed;
	};

	const [handleSubmit, loading] = useOneAtATime(async (input: Input): Promise<boolean> => {
		onError(undefined);
		const change = async (): Promise<boolean> => {
			const { data } = await apolloFormSubmitPromise(() => send(input));
			if (!data) throw new Error();
			return true;
		};
		try {
			await sendOnce(change, isDone);
		} catch (error) {
			onError(error as ViewError);
			return false;
		}
		// Otherwise removed visits would stay on the job's screen.
		if (isClosed)
			void fetchJob().then(
				(job) => job && onClosed?.(job),
				() => undefined,
			);
		return true;
	});
	return { handleSubmit, loading };
}

/** `onClosed` gets the closed job. */
export function useJobClose(jobId: string, onClosed: (job: Job) => void) {
	const [close] = useMutation(JOB_CLOSE);
	return useStatusChange(
		jobId,
		true,
		(modifyIncompleteVisitsBy: IncompleteVisitDecisionEnum) =>
			close({ variables: { jobId, input: { modifyIncompleteVisitsBy } } }),
		onClosed,
	);
}

export function useJobReopen(jobId: string) {
	const [reopen] = useMutation(JOB_REOPEN);
	return useStatusChange<void>(jobId, false, () => reopen({ variables: { jobId } }));
}
