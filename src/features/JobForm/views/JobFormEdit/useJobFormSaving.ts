import { type RefObject, useRef, useState } from "react";
import { useIntl } from "react-intl";
import {
	getChangedAnswers,
	ProgressStatus,
	useAsyncJobFormSubmissionsSplit,
	useJobFormTracking,
} from "@/components/CustomForm";
import { getBannerErrors } from "@/components/Form";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { commonMessages } from "@/intl";
import { JOB_FORM_VIEW_ROUTE, open } from "@/navigation/routes";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	buildSubmissionItems,
	type FormValues,
	recordJobFormSubmissionFailed,
	recordSubmission,
	type SavedSubmission,
	type SubmissionOutcome,
	type SubmissionRequest,
	toFormError,
	type VisitOfForm,
	withPhotoKeys,
} from "@/providers/FormSubmissionQueue";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import {
	type ContentOverlayHandle,
	type FormBannerErrors,
	type FormHandle,
	type FormSubmitError,
	getDefaultValues,
	type SubmitForm,
	showToast,
} from "@/tessaline";
import { isDeviceOnline } from "@/utils/network";
import {
	type NextNavigationPage,
	NextNavigationPages,
} from "../../components/JobFormEditSubmitButton";
import { useSubmitJobForm } from "../../hooks/useSubmitJobForm";
import { buildSubmissionRequest } from "./buildSubmissionRequest";
import { messages } from "./messages";
import { useCompletionOverlay } from "./useCompletionOverlay";
import { useKeepDisplacedDraftAnswers } from "./useKeepDisplacedDraftAnswers";
import { useOpenFormDocument } from "./useOpenFormDocument";
import { usePhotoCheck } from "./usePhotoCheck";

/** How long a save may take whose response is needed for the form's document. */
const DOCUMENT_TIMEOUT_MS = 30_000;

type WaitingOutcome = Exclude<SubmissionOutcome, { submission: SavedSubmission }>;

interface JobFormSavingOptions {
	formSubmission: SavedSubmission;
	visit: VisitOfForm;
	formRef: RefObject<FormHandle<FormValues> | null>;
	uploadOriginFormId: string;
	draftId: string[];
	/** The form was opened with a draft. */
	hadDraft: boolean;
	/** Why the service refused the last save. */
	refusalReasons: readonly string[] | undefined;
	progress: { status: ProgressStatus; answeredCount: number; requiredCount: number };
}

/** What the form says if it can't be sent yet. What the user wanted to do next isn't done by itself later. */
const savedOfflineMessages = {
	[NextNavigationPages.VisitPage]: messages.jobFormSavedOffline,
	[NextNavigationPages.SubmissionPreviewPage]: messages.jobFormNotSentToClient,
	[NextNavigationPages.VisitFormEditPage]: messages.jobFormNotDownloaded,
};

/** All that follows a press on one of a job form's buttons. */
export function useJobFormSaving({
	formSubmission,
	visit,
	formRef,
	uploadOriginFormId,
	draftId,
	hadDraft,
	refusalReasons,
	progress,
}: JobFormSavingOptions) {
	const { formatMessage } = useIntl();
	const closeScreen = useCloseScreen();
	const isQueued = useAsyncJobFormSubmissionsSplit();
	const hasPhotoQueue = useFlags().flagEnabled(FLAGS.JobFormWithImageRetry);
	const userId = useEncodedUserId();
	const { user } = useUserContext();
	const tracking = useJobFormTracking();
	const submitJobForm = useSubmitJobForm(draftId);
	const photoCheck = usePhotoCheck(uploadOriginFormId);
	const [isSaving, setIsSaving] = useState(false);
	const [saveErrors, setSaveErrors] = useState<FormBannerErrors>();
	const openDocument = useOpenFormDocument(() => setSaveErrors({ networkError: true }));
	const nextPageRef = useRef<NextNavigationPage>(NextNavigationPages.VisitPage);
	const savedSubmissionRef = useRef<SavedSubmission>(undefined);
	const offlineOverlayRef = useRef<ContentOverlayHandle>(null);
	const completionOverlay = useCompletionOverlay();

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

	function start(nextPage: NextNavigationPage, submit: SubmitForm): void {
		if (isSaving || !photoCheck.canSave(nextPage)) return;
		nextPageRef.current = nextPage;
		savedSubmissionRef.current = undefined;
		setSaveErrors(undefined);
		photoCheck.hideUploadStatus();

		const isComplete = progress.status === ProgressStatus.COMPLETE;
		const canBeSent = isDeviceOnline() && !photoCheck.hasUploadingPhotos();
		if (isComplete && canBeSent) completionOverlay.open();
		else completionOverlay.close();

		void submit().then(() => {
			// An invalid field has stopped the save.
			if (!savedSubmissionRef.current) completionOverlay.close();
		});
	}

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

	async function save(values: FormValues): Promise<SubmissionOutcome | undefined> {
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
		const needsDocument = nextPageRef.current !== NextNavigationPages.VisitPage;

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

	function openNextPage(submission: SavedSubmission): void {
		switch (nextPageRef.current) {
			case NextNavigationPages.VisitPage:
				return closeScreen();
			case NextNavigationPages.VisitFormEditPage:
				void openDocument(submission);
				return;
			case NextNavigationPages.SubmissionPreviewPage:
				open(JOB_FORM_VIEW_ROUTE, { formId: submission.formId, visit });
		}
	}

	const showMessage = (message: { id: string; defaultMessage: string }) =>
		showToast({ message: formatMessage(message), bottomTabsVisible: true });

	function handleSaved(submission: SavedSubmission): void {
		savedSubmissionRef.current = submission;
		if (completionOverlay.isOpen()) {
			// The overlay's button leads on.
			haptics.success();
			return;
		}
		showMessage(messages.jobFormSaved);
		if (!completionOverlay.isClosedByUser()) openNextPage(submission);
	}

	function handleWaiting({ waitsFor, isOnlyInMemory }: WaitingOutcome): void {
		const isStillEditing = completionOverlay.isClosedByUser();
		completionOverlay.close();
		if (isOnlyInMemory) showMessage(commonMessages.phoneIsFull);
		else if (waitsFor === "uploads") showMessage(messages.jobFormSavingWithUploads);
		else showMessage(savedOfflineMessages[nextPageRef.current]);
		if (!isStillEditing) closeScreen();
	}

	function handleOutcome(outcome: SubmissionOutcome | undefined): void {
		if (!outcome) offlineOverlayRef.current?.open();
		else if ("submission" in outcome) handleSaved(outcome.submission);
		else handleWaiting(outcome);
	}

	const errorTitle = formatMessage(messages.serverValidationError);
	function handleError(error: FormSubmitError): void {
		haptics.error();
		completionOverlay.close();
		setSaveErrors(getBannerErrors(error, errorTitle));
	}
	const refusalErrors = refusalReasons && getBannerErrors(toFormError(refusalReasons), errorTitle);

	return {
		start,
		save,
		handleOutcome,
		handleError,
		bannerErrors: saveErrors ?? refusalErrors,
		isUploadStatusVisible: photoCheck.isUploadStatusVisible,
		offlineOverlayRef,
		completionOverlayProps: {
			overlayRef: completionOverlay.overlayRef,
			submissionState: isSaving ? ("submitting" as const) : ("idle" as const),
			onKeepEditing: completionOverlay.onClosed,
			onDone() {
				const submission = savedSubmissionRef.current;
				if (!submission) return;
				completionOverlay.close();
				openNextPage(submission);
			},
		},
	};
}
