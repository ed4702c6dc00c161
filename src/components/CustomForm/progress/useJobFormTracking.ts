import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { SubmissionItem } from "@/providers/FormSubmissionQueue";
import type { FormSubmission } from "@/providers/FormSubmissionQueue/questions";
import { recordInteraction } from "@/providers/FormSubmissionQueue/recordings";
import {
	type Attributes,
	JOB_FORM_DRAFT_REOPENED,
	JOB_FORM_DRAFT_SAVED,
	JOB_FORM_SUBMISSION_QUEUED,
	JOB_FORM_SUBMISSION_STARTED,
} from "@/utils/analytics";
import { countSubmissionItems, countSubmissionQuestions } from "./questionCounts";
import { type ProgressStatus, progressStatus } from "./requiredQuestions";

/** A form as it was filled in on a visit. */
interface TrackedSubmission extends FormSubmission {
	id: string;
	formId: string;
	unansweredRequiredFieldsCount?: number | null;
	form?: (FormSubmission["form"] & { requiredFieldsCount?: number }) | null;
}

interface FilledForm {
	items: readonly SubmissionItem[];
	status: ProgressStatus;
	answeredCount: number;
	requiredCount: number;
	fromDraft: boolean;
}

interface FormIds {
	formId?: string;
	submissionId?: string;
}

const doNothing = () => undefined;

const getProgressAttributes = (requiredCount: number, answeredCount: number) => ({
	required_questions_count: requiredCount,
	unanswered_required_fields_count: requiredCount - answeredCount,
	answered_required_fields_count: answeredCount,
});

const alwaysRecorded = {
	recordJobFormSubmissionQueued: (formId: string, fromQueue: boolean, createdAt: string) =>
		recordInteraction(JOB_FORM_SUBMISSION_QUEUED, {
			form_id: formId,
			from_queue: fromQueue,
			created_at: createdAt,
		}),
};

const photoRecorders = {
	recordEmail(submission: TrackedSubmission) {
		const requiredCount = submission.form?.requiredFieldsCount ?? 0;
		const answeredCount = requiredCount - (submission.unansweredRequiredFieldsCount ?? 0);
		recordInteraction("Clicked Email Job Form", {
			form_id: submission.formId,
			submission_id: submission.id,
			...getProgressAttributes(requiredCount, answeredCount),
			form_progress: progressStatus(requiredCount, answeredCount),
			...countSubmissionQuestions(submission),
		});
	},
	recordDownload(
		submission: TrackedSubmission,
		status: ProgressStatus,
		answeredCount: number,
		requiredCount: number,
	) {
		recordInteraction("Clicked Download Job Form", {
			form_id: submission.formId,
			submission_id: submission.id,
			...countSubmissionQuestions(submission),
			form_progress: status,
			...getProgressAttributes(requiredCount, answeredCount),
		});
	},
	/** The attributes for the event of the submission, which may be recorded long after the screen has closed. */
	describeSubmission: (form: FilledForm): Attributes | undefined => ({
		...countSubmissionItems(form.items),
		form_progress: form.status,
		...getProgressAttributes(form.requiredCount, form.answeredCount),
		from_draft: form.fromDraft,
	}),
	recordTriedToExceedImageLimit({ formId, submissionId }: FormIds) {
		recordInteraction("Tried to Exceed Image Upload Limit", {
			form_id: formId,
			submission_id: submissionId,
		});
	},
};

const draftRecorders = {
	recordJobFormSubmissionStarted({ formId, submissionId }: FormIds, isOnline: boolean) {
		recordInteraction(JOB_FORM_SUBMISSION_STARTED, {
			form_id: formId,
			submission_id: submissionId,
			is_online: isOnline,
		});
	},
	recordJobFormDraftSaved: (formId: string) =>
		recordInteraction(JOB_FORM_DRAFT_SAVED, { form_id: formId }),
	recordJobFormDraftReopened: (formId: string, isOnline: boolean) =>
		recordInteraction(JOB_FORM_DRAFT_REOPENED, { form_id: formId, is_online: isOnline }),
};

/** Returns functions with the same names that record nothing. */
const silence = <Recorders extends object>(recorders: Recorders): Recorders =>
	Object.fromEntries(Object.keys(recorders).map((name) => [name, doNothing])) as Recorders;
const silentPhotoRecorders = silence(photoRecorders);
const silentDraftRecorders = silence(draftRecorders);

/** The analytics events for job forms. Disabled ones do nothing. */
export function useJobFormTracking() {
	const { flagEnabled } = useFlags();
	return {
		...alwaysRecorded,
		...(flagEnabled(FLAGS.JobFormPhotos) ? photoRecorders : silentPhotoRecorders),
		...(flagEnabled(FLAGS.MobileJobFormOfflineCaching) ? draftRecorders : silentDraftRecorders),
	};
}
