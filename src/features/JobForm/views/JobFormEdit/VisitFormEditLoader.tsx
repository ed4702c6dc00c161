import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { FormMask } from "@/tessaline";
import { useJobFormHeader } from "../../hooks/useJobFormHeader";
import { useVisitFormSubmissionQuery } from "../../hooks/useVisitFormSubmissionQuery";
import { messages } from "./messages";
import { VisitFormEdit } from "./VisitFormEdit";

const missingVisit = { id: "" };

/** One form of a visit, to fill in. A prefetched one opens at once, even offline. */
export function VisitFormEditLoader() {
	const { formatMessage } = useIntl();
	const params: Partial<ParamsOf<"VisitSubmissionEdit">> = useParams("VisitSubmissionEdit");
	const { formId = "", visit = missingVisit } = params;
	const { submission, error, refetch } = useVisitFormSubmissionQuery({
		formId,
		visitId: visit.id,
	});

	const title = submission?.form.name || formatMessage(messages.editJobForm);
	useJobFormHeader(title, "cross", formatMessage(messages.back));

	// An error above the open form would push its questions away from under the finger.
	if (submission) return <VisitFormEdit formSubmission={submission} visit={visit} />;
	if (error) return <ErrorBanner error={error} onRetry={refetch} />;
	return <FormMask />;
}
