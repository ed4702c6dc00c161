import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { useDeleteRecord } from "@/hooks/useDeleteRecord";
import type { Job } from "../../hooks";
import { messages } from "./messages";
import type { JobDeleteDocument } from "./useJobDeleteWorker.generated";

export const JOB_DELETE: JobDeleteDocument = gql`
	mutation JobDelete($jobIds: [EncodedId!]!) {
		data: jobDelete(jobIds: $jobIds) {
			deletedJobs {
				__typename
				id
				visits {
					totalCount
					nodes {
						__typename
						id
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

/** Deletes the job with its visits after a question, and closes its screen. */
export function useJobDeleteWorker({ id, totalVisits }: Pick<Job, "id" | "totalVisits">) {
	const { formatMessage } = useIntl();
	const setScreenError = useLocalErrorUpdaterContext();
	const [deleteJob] = useMutation(JOB_DELETE, { variables: { jobIds: [id] } });
	const visitCount = totalVisits.totalCount;
	const openDeleteJobAlert = useDeleteRecord({
		record: { __typename: "Job", id },
		send: () => deleteJob(),
		texts: {
			title: formatMessage(messages.deleteJobPromptTitle),
			description: visitCount
				? formatMessage(messages.deleteJobPromptDescription, { totalVisits: visitCount })
				: formatMessage(messages.deleteJobNoVisitsPromptDescription),
			deleted: formatMessage(messages.jobDeletedToastLabel),
		},
		onError: setScreenError,
	});
	return { openDeleteJobAlert };
}
