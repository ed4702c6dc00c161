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

interface StatusChangeResult {
	data?: { data: { userErrors: { message: string }[] } | null } | null;
}

interface StatusChangeOptions<Input> {
	jobId: string;
	/** False to reopen it. */
	closesJob: boolean;
	sendChange: (input: Input) => Promise<StatusChangeResult>;
	/** Called with the refetched job. */
	onClosed?: (closedJob: Job) => void;
}

/** Closes or reopens a job. If that fails, the screen's banner shows the error, and the result is false. */
function useStatusChange<Input>({
	jobId,
	closesJob,
	sendChange,
	onClosed,
}: StatusChangeOptions<Input>) {
	const setScreenError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(jobId);

	/** Checks whether the service has made the change although its answer was lost. */
	const isChangeMade = async (): Promise<boolean> => {
		const job = await fetchJob();
		if (!job) return false;
		// A closed job that isn't invoiced yet has another status, but a date of completion.
		const isJobClosed = job.jobStatus === JobStatusTypeEnum.ARCHIVED || Boolean(job.completedAt);
		return isJobClosed === closesJob;
	};

	/** Closing a job may remove visits. Only a refetch removes them from its screen. */
	const refetchClosedJob = async (): Promise<void> => {
		const closedJob = await fetchJob().catch(() => undefined);
		if (closedJob) onClosed?.(closedJob);
	};

	const [handleSubmit, loading] = useOneAtATime(async (input: Input): Promise<boolean> => {
		setScreenError(undefined);
		const submitChange = async (): Promise<boolean> => {
			const { data } = await apolloFormSubmitPromise(() => sendChange(input));
			// Without a message, the screen's banner shows its default text.
			if (!data) throw new Error();
			return true;
		};
		try {
			await sendOnce(submitChange, isChangeMade);
		} catch (error) {
			setScreenError(error as ViewError);
			return false;
		}
		if (closesJob) void refetchClosedJob();
		return true;
	});
	return { handleSubmit, loading };
}

export function useJobClose(jobId: string, onClosed: (closedJob: Job) => void) {
	const [closeJob] = useMutation(JOB_CLOSE);
	return useStatusChange({
		jobId,
		closesJob: true,
		sendChange: (modifyIncompleteVisitsBy: IncompleteVisitDecisionEnum) =>
			closeJob({ variables: { jobId, input: { modifyIncompleteVisitsBy } } }),
		onClosed,
	});
}

export function useJobReopen(jobId: string) {
	const [reopenJob] = useMutation(JOB_REOPEN);
	return useStatusChange<void>({
		jobId,
		closesJob: false,
		sendChange: () => reopenJob({ variables: { jobId } }),
	});
}
