import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { getJobSectionValues } from "../../components/JobEditSections";
import { useJobQuery } from "../../hooks";
import { JobEditSectionEnum } from "../../utils/jobEditSections";
import { JobEdit } from "./JobEdit";
import { messages } from "./messages";

/** Edits one section of a job, which is usually in the cache. */
export function JobEditLoader() {
	const { formatMessage } = useIntl();
	const params: Partial<ParamsOf<"JobEdit">> = useParams("JobEdit");
	const { jobId = "", section = JobEditSectionEnum.Details } = params;
	const { data, loading, error, refetch } = useJobQuery(jobId, "cache-first");
	const job = data?.job;

	const isNew = section === JobEditSectionEnum.Instructions && !job?.instructions;
	useModalTitle(
		isNew
			? formatMessage(messages.jobInstructionsAdd)
			: formatMessage(messages.jobEdit, { section }),
	);

	if (!job) return <LoadAndError loading={loading} error={error ?? !loading} onRetry={refetch} />;
	return <JobEdit job={job} {...getJobSectionValues(formatMessage, section, job)} />;
}
