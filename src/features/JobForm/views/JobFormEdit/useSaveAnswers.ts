import { type RefObject, useState } from "react";
import {
	getChangedAnswers,
	type ProgressStatus,
	useAsyncJobFormSubmissionsSplit,
	useJobFormTracking,
} from "@/components/CustomForm";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	buildSubmissionItems,
	type FormValues,
	recordJobFormSubmissionFailed,
	recordSubmission,
	type SavedSubmission,
	type SubmissionOutcome,
	type SubmissionRequest,
	type VisitOfForm,
	withPhotoKeys,
} from "@/providers/FormSubmissionQueue";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import { type FormHandle, getDefaultValues } from "@/tessaline";
import { isDeviceOnline } from "@/utils/network";
import { useSubmitJobForm } from "../../hooks/useSubmitJobForm";
import { buildSubmissionRequest } from "./buildSubmissionRequest";
import { useKeepDisplacedDraftAnswers } from "./useKeepDisplacedDraftAnswers";

/** How long a save may take whose response is needed for the form's document. */
const DOCUMENT_TIMEOUT_MS = 30_000;

export interface SaveAnswersOptions {
	formSubmission: SavedSubmission;
	visit: VisitOfForm;
	formRef: RefObject<FormHandle<FormValues> | null>;
	draftId: string[];
	/** The form was opened with a draft. */
	hadDraft: boolean;
	progress: { status: ProgressStatus; answeredCount: number; requiredCount: number };
}

/** Sends the answers that were changed in the form, or queues them, and tracks that. */
export function useSaveAnswers({
	formSubmission,
	visit,
	formRef,
	draftId,
	hadDraft,
	progress,
}: SaveAnswersOptions) {
	const isQueued = useAsyncJobFormSubmissionsSplit();
	const hasPhotoQueue = useFlags().flagEnabled(FLAGS.JobFormWithImageRetry);
	const userId = useEncodedUserId();
	const { user } = useUserContext();
	const tracking = useJobFormTracking();
	const submitJobForm = useSubmitJobForm(draftId);
	const [isSaving, setIsSaving] = useState(false);

	const buildRequest = (
		changedAnswers: FormValues,
		shownAnswers: FormValues,
		report?: SubmissionRequest["report"],
	) =>
		buildSubmissionRequest({
			formSubmission,
			visit,
			author: userId ? { id: userId, name: { full: user.name } } : null,
			unansweredCount: progress.requiredCount - progress.answeredCount,
			changedAnswers,
			shownAnswers,
			report,
		});
	useKeepDisplacedDraftAnswers(draftId, formSubmission.form, (answers) =>
		buildRequest(answers, {}),
	);

	/** The answers that were changed in this form, and what it showed for these questions before. */
	function getChanges(values: FormValues) {
		const control = formRef.current?.control;
		const initialAnswers: FormValues = control ? getDefaultValues(control) : {};
		const changedAnswers = getChangedAnswers(values, initialAnswers);
		const shownAnswers = Object.fromEntries(
			Object.keys(changedAnswers).map((name) => [name, initialAnswers[name] ?? null]),
		);
		return { changedAnswers, shownAnswers };
	}

	/** Resolves with undefined if the answers stay a draft: offline, without the queue. */
	async function saveAnswers(
		values: FormValues,
		{ needsDocument }: { needsDocument: boolean },
	): Promise<SubmissionOutcome | undefined> {
		const { formId, id: submissionId } = formSubmission;
		if (!isQueued && !isDeviceOnline()) {
			tracking.recordJobFormDraftSaved(formId);
			return undefined;
		}
		const saveDetails = { formId, fromQueue: isQueued, createdAt: new Date().toISOString() };
		const { changedAnswers, shownAnswers } = getChanges(values);
		const answersToSend = hasPhotoQueue ? changedAnswers : withPhotoKeys(changedAnswers);
		tracking.recordJobFormSubmissionStarted({ formId, submissionId }, isDeviceOnline());
		const report = tracking.describeSubmission({
			items: buildSubmissionItems(answersToSend),
			...progress,
			fromDraft: hadDraft,
		});

		setIsSaving(true);
		try {
			const outcome = await submitJobForm(
				buildRequest(answersToSend, shownAnswers, report),
				needsDocument ? DOCUMENT_TIMEOUT_MS : undefined,
			);
			const isSaved = "submission" in outcome;
			if (!isSaved) tracking.recordJobFormSubmissionQueued(formId, true, saveDetails.createdAt);
			// The queue itself records that a queued form was saved.
			if (isSaved && !isQueued) recordSubmission(saveDetails, outcome.submission.id, report);
			return outcome;
		} catch (error) {
			if (!isQueued) recordJobFormSubmissionFailed(saveDetails);
			throw error;
		} finally {
			setIsSaving(false);
		}
	}

	return { saveAnswers, isSaving };
}
