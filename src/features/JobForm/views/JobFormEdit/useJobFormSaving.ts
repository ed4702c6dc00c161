import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { ProgressStatus } from "@/components/CustomForm";
import { getBannerErrors } from "@/components/Form";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { commonMessages } from "@/intl";
import { JOB_FORM_VIEW_ROUTE, open } from "@/navigation/routes";
import { haptics } from "@/platform/haptics";
import {
	type FormValues,
	type SavedSubmission,
	type SubmissionOutcome,
	toFormError,
} from "@/providers/FormSubmissionQueue";
import {
	type ContentOverlayHandle,
	type FormBannerErrors,
	type FormSubmitError,
	type SubmitForm,
	showToast,
} from "@/tessaline";
import { isDeviceOnline } from "@/utils/network";
import {
	type NextNavigationPage,
	NextNavigationPages,
} from "../../components/JobFormEditSubmitButton";
import { messages } from "./messages";
import { useCompletionOverlay } from "./useCompletionOverlay";
import { useOpenFormDocument } from "./useOpenFormDocument";
import { usePhotoCheck } from "./usePhotoCheck";
import { type SaveAnswersOptions, useSaveAnswers } from "./useSaveAnswers";

type WaitingOutcome = Exclude<SubmissionOutcome, { submission: SavedSubmission }>;

interface JobFormSavingOptions extends SaveAnswersOptions {
	uploadOriginFormId: string;
	/** Why the service refused the last save. */
	refusalReasons: readonly string[] | undefined;
}

/** What the form says if it can't be sent yet. What the user wanted to do next isn't done by itself later. */
const savedOfflineMessages = {
	[NextNavigationPages.VisitPage]: messages.jobFormSavedOffline,
	[NextNavigationPages.SubmissionPreviewPage]: messages.jobFormNotSentToClient,
	[NextNavigationPages.VisitFormEditPage]: messages.jobFormNotDownloaded,
};

/** All that follows a press on one of a job form's buttons. */
export function useJobFormSaving({
	uploadOriginFormId,
	refusalReasons,
	...answersOptions
}: JobFormSavingOptions) {
	const { progress, visit } = answersOptions;
	const { formatMessage } = useIntl();
	const closeScreen = useCloseScreen();
	const { saveAnswers, isSaving } = useSaveAnswers(answersOptions);
	const photoCheck = usePhotoCheck(uploadOriginFormId);
	const [saveErrors, setSaveErrors] = useState<FormBannerErrors>();
	const openDocument = useOpenFormDocument(() => setSaveErrors({ networkError: true }));
	const nextPageRef = useRef<NextNavigationPage>(NextNavigationPages.VisitPage);
	const savedSubmissionRef = useRef<SavedSubmission>(undefined);
	const offlineOverlayRef = useRef<ContentOverlayHandle>(null);
	const completionOverlay = useCompletionOverlay();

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

	function save(values: FormValues): Promise<SubmissionOutcome | undefined> {
		const needsDocument = nextPageRef.current !== NextNavigationPages.VisitPage;
		return saveAnswers(values, { needsDocument });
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
