import { useIntl } from "react-intl";
import { useParams } from "@/navigation/routes";
import { useJobFormHeader } from "../../hooks/useJobFormHeader";
import { useVisitFormSubmissionQuery } from "../../hooks/useVisitFormSubmissionQuery";
import { JobFormView } from "./JobFormView";
import { messages } from "./messages";

export function JobFormViewLoader() {
	const { formatMessage } = useIntl();
	const { formId, visit } = useParams("JobFormView");
	const { submission, ...query } = useVisitFormSubmissionQuery({ formId, visitId: visit.id });
	const jobFormName = submission?.form.name ?? "";
	const title = formatMessage(messages.pageTitle, { jobFormName });
	useJobFormHeader(title, "arrowLeft", formatMessage(messages.back));
	return <JobFormView {...query} formSubmission={submission} visit={visit} />;
}
