import { getQuestionLabels } from "@/components/CustomForm";
import { randomUUID } from "@/platform/uuid";
import type {
	FormValues,
	SavedSubmission,
	SubmissionRequest,
	VisitOfForm,
} from "@/providers/FormSubmissionQueue";

/** Only what identifies the visit and what the form's other screens read: it is stored with the save. */
const pickVisitFields = ({
	id,
	startAt,
	job,
	visitClient,
	visitProperty,
}: VisitOfForm): VisitOfForm => ({
	id,
	startAt,
	job: job && { id: job.id, title: job.title, jobNumber: job.jobNumber },
	visitClient: visitClient && { id: visitClient.id, name: visitClient.name },
	visitProperty: visitProperty && { id: visitProperty.id },
});

interface SubmissionDetails {
	formSubmission: SavedSubmission;
	visit: VisitOfForm;
	author: SavedSubmission["lastUpdatedBy"];
	unansweredCount: number;
	/** The answers to save: only those that were changed on this phone. */
	changedAnswers: FormValues;
	/** What the form showed for these questions before. By that, the save detects a colleague's change. */
	shownAnswers: FormValues;
	report?: SubmissionRequest["report"];
}

/** What is sent, or stored until it can be sent, to save a job form. */
export function buildSubmissionRequest({
	formSubmission,
	visit,
	author,
	unansweredCount,
	changedAnswers,
	shownAnswers,
	report,
}: SubmissionDetails): SubmissionRequest {
	const { id, formId, form } = formSubmission;
	return {
		submissionId: randomUUID(),
		formId,
		variables: {
			visitId: visit.id,
			formId,
			values: changedAnswers,
			shown: shownAnswers,
			labels: getQuestionLabels(form, Object.keys(changedAnswers)),
		},
		optimisticResponse: {
			data: {
				submission: {
					id: id || `temp_${visit.id}_${formId}`,
					formId,
					unansweredRequiredFieldsCount: unansweredCount,
					updatedAt: new Date().toISOString(),
					lastUpdatedBy: author,
					form: { id: form.id, name: form.name },
				},
			},
		},
		metadata: { visit: pickVisitFields(visit) },
		report,
	};
}
