import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useAuthorize } from "@/providers/Authorization";
import type { JobFormsEnabledDocument } from "./useJobFormsEnabled.generated";

const JOB_FORMS_ENABLED: JobFormsEnabledDocument = gql`
		query JobFormsEnabled {
			account {
				id
				jobFormsSettings {
					id
					enabled
				}
			}
		}
	`;

/** Whether the business uses job forms and this user may see them. */
export function useJobFormsEnabled(): boolean {
	const canView = useAuthorize().can("viewJobForms");
	const { data } = useQuery(JOB_FORMS_ENABLED, { skip: !canView });
	return canView && Boolean(data?.account.jobFormsSettings?.enabled);
}
