import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { JOB_FORMS_STORAGE_KEY, readCopy, storeCopy } from "@/utils/storage";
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

/** Whether the business uses job forms and this user may see them. Until the query has loaded, the last result counts. */
export function useJobFormsEnabled(): boolean {
	const { can } = useAuthorize();
	const canView = can("viewJobForms");
	const { data } = useQuery(JOB_FORMS_ENABLED, { skip: !canView });
	const [lastSettings] = useState(() => readCopy<{ enabled: boolean }>(JOB_FORMS_STORAGE_KEY));
	const settings = data ? data.account.jobFormsSettings : lastSettings;
	const enabled = Boolean(settings?.enabled);
	const isLoaded = Boolean(data);
	useEffect(() => {
		if (isLoaded) storeCopy(JOB_FORMS_STORAGE_KEY, { enabled });
	}, [isLoaded, enabled]);
	return canView && enabled;
}
