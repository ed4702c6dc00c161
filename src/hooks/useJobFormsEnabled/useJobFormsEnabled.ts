import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { JOB_FORMS_STORAGE_KEY, readCopy, rememberCopy } from "@/utils/storage";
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

/** Whether the business uses job forms and this user may see them. Until there is an answer, the last one counts. */
export function useJobFormsEnabled(): boolean {
	const canView = useAuthorize().can("viewJobForms");
	const { data } = useQuery(JOB_FORMS_ENABLED, { skip: !canView });
	const [last] = useState(() => readCopy<{ enabled: boolean }>(JOB_FORMS_STORAGE_KEY));
	const settings = data ? data.account.jobFormsSettings : last;
	const enabled = Boolean(settings?.enabled);
	const isAnswered = Boolean(data);
	useEffect(() => {
		if (isAnswered) rememberCopy(JOB_FORMS_STORAGE_KEY, { enabled });
	}, [isAnswered, enabled]);
	return canView && enabled;
}
