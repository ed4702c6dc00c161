import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { CustomFieldFragment } from "@/graphql/documents";
import { submitChange } from "@/graphql/submit";
import type { JobEditDocument, JobEditMutationVariables } from "./useJobEdit.generated";

/** Returns everything that the form edits, so that a form opened right after starts with the saved values. */
export const JOB_EDIT: JobEditDocument = gql`
	mutation JobEdit($input: JobEditInput!, $jobId: EncodedId!) {
		data: jobEdit(input: $input, jobId: $jobId) {
			job {
				id
				title
				jobNumber
				jobStatus
				instructions
				allowReviewRequest
				salesperson {
					id
					name {
						full
					}
				}
				customFields {
					...CustomField
				}
			}
			userErrors {
				path
				message
			}
		}
	}
	${CustomFieldFragment}
`;

export function useJobEdit({ id: jobId }: { id: string }) {
	const [editJob, { loading }] = useMutation(JOB_EDIT);
	const handleSubmit = (input: JobEditMutationVariables["input"]) =>
		submitChange(jobId, editJob, { jobId, input });
	return { handleSubmit, loading };
}
