import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { submitChange } from "@/graphql/submit";
import type { JobEditJobFormsDocument } from "./useJobFormEdit.generated";

export const JOB_EDIT_JOB_FORMS: JobEditJobFormsDocument = gql`
	mutation jobEditJobForms($jobId: EncodedId!, $input: FormAttachmentInput!) {
		data: jobEditJobForms(jobId: $jobId, input: $input) {
			job {
				id
				forms {
					nodes {
						id
						name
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

/** Saves the complete list of a job's forms. Rejects with a `FormSubmitError`. */
export function useJobFormEdit(jobId: string) {
	const [editJobForms] = useMutation(JOB_EDIT_JOB_FORMS);
	return (formIds: string[]) => submitChange(jobId, editJobForms, { jobId, input: { formIds } });
}
