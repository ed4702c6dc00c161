import { useContext, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import {
	CustomForm,
	countAnsweredRequiredQuestions,
	progressStatus,
	requiredQuestionKeys,
	useAsyncJobFormSubmissionsSplit,
	useJobFormTracking,
} from "@/components/CustomForm";
import { useSaveAfterUploads } from "@/components/InputFile";
import { useFormEditMode } from "@/providers/AppState";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	type FormValues,
	getPhotos,
	type SavedSubmission,
	type SubmissionOutcome,
	useFormSubmissionQueue,
	type VisitOfForm,
} from "@/providers/FormSubmissionQueue";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import {
	buildThemedStyles,
	Form,
	type FormHandle,
	ScrolledContext,
	type SubmitForm,
	TessalineFormContext,
} from "@/tessaline";
import { FileUploadStatusBanner } from "../../components/FileUploadStatusBanner";
import { ProgressBanner, ProgressCounter } from "../../components/JobFormEditSubmitButton";
import { JobFormCompletedOverlay } from "./JobFormCompletedOverlay";
import { LastUpdatedCard } from "./LastUpdatedCard";
import { OfflineSaveOverlay } from "./OfflineSaveOverlay";
import { SubmitArea } from "./SubmitArea";
import { useAnswers, useFillInNewAnswers } from "./useAnswers";
import { useJobFormContext } from "./useJobFormContext";
import { useJobFormSaving } from "./useJobFormSaving";

/** The progress bar looks like part of the header: the line that shows scrolling is drawn below both. */
const hideHeaderLine = () => undefined;

interface VisitFormEditProps {
	/** The answers as the service has them. */
	formSubmission: SavedSubmission;
	visit: VisitOfForm;
}

/** How many of the required questions are answered. `onAnsweredCountChange` updates that while the user answers. */
function useProgress(form: SavedSubmission["form"], initialAnswers: FormValues) {
	const requiredKeys = useMemo(() => requiredQuestionKeys(form), [form]);
	const requiredCount = requiredKeys.length;
	const [answeredCount, setAnsweredCount] = useState(
		() => countAnsweredRequiredQuestions(initialAnswers, requiredKeys).length,
	);
	const status = progressStatus(requiredCount, answeredCount);
	return {
		requiredKeys,
		progress: { status, answeredCount, requiredCount },
		onAnsweredCountChange: setAnsweredCount,
	};
}

export function VisitFormEdit({ formSubmission, visit }: VisitFormEditProps) {
	const styles = useStyles();
	const reportScrolled = useContext(ScrolledContext);
	const isOnline = useIsDeviceOnline();
	const isQueued = useAsyncJobFormSubmissionsSplit();
	const hasPhotoQueue = useFlags().flagEnabled(FLAGS.JobFormWithImageRetry);
	const { recordDownload } = useJobFormTracking();
	const { formId, form } = formSubmission;
	const formRef = useRef<FormHandle<FormValues>>(null);
	const uploadOriginFormId = `${visit.id}.${formId}`;
	const draftId = [visit.id, formId];
	const { applyFromLocalCache } = useLocalCache(LocalCacheKeys.JOB_FORM_EDIT, { id: draftId });
	const [hadDraft] = useState(() => Object.keys(applyFromLocalCache() ?? {}).length > 0);

	const { queuedSubmissions } = useFormSubmissionQueue();
	const queuedSaves = queuedSubmissions.filter(
		({ request }) => request.formId === formId && request.variables.visitId === visit.id,
	);
	const hasUnrefusedSave = queuedSaves.some(({ error }) => !error);
	const refusalReasons = queuedSaves.find(({ error }) => error)?.error;
	const answers = useAnswers(form, queuedSaves);
	const formContext = useJobFormContext(answers);
	useFillInNewAnswers(formRef, answers);

	const { requiredKeys, progress, onAnsweredCountChange } = useProgress(form, answers);
	const { status, answeredCount, requiredCount } = progress;
	const photos = useSaveAfterUploads(formRef, getPhotos);
	const saving = useJobFormSaving({
		formSubmission,
		visit,
		formRef,
		uploadOriginFormId,
		draftId,
		hadDraft,
		refusalReasons,
		progress,
	});

	// Memoised, so that a change of the progress doesn't rerender all questions.
	const questions = useMemo(
		() => (
			<>
				<EditMode />
				<ProgressCounter requiredKeys={requiredKeys} onChange={onAnsweredCountChange} />
				<LastUpdatedCard submission={formSubmission} hasUnrefusedSave={hasUnrefusedSave} />
				<CustomForm
					submission={formSubmission}
					editMode="inline"
					showRequiredIndicators
					requiresPCIValidation
					fileUploadContextEnabled={hasPhotoQueue}
				/>
			</>
		),
		[formSubmission, hasUnrefusedSave, requiredKeys, hasPhotoQueue, onAnsweredCountChange],
	);

	// Without the queue, the draft from a time offline has to be saved by the user.
	const hasUnsentAnswers = isQueued ? !isOnline && queuedSaves.length > 0 : isOnline && hadDraft;
	const renderSubmitButton = (submit: SubmitForm, _label: unknown, isSubmitting: boolean) => (
		<SubmitArea
			save={(nextPage) => saving.start(nextPage, submit)}
			progressStatus={status}
			isSubmitting={isSubmitting}
			recordDownloadCallback={() =>
				recordDownload(formSubmission, status, answeredCount, requiredCount)
			}
			hasUnsentAnswers={hasUnsentAnswers}
			willBeQueued={isQueued && !isOnline}
		/>
	);
	return (
		<View style={styles.screen}>
			{requiredCount > 0 ? (
				<ProgressBanner
					answeredQuestionCount={answeredCount}
					requiredQuestionCount={requiredCount}
				/>
			) : null}
			<FileUploadStatusBanner
				uploadOriginFormId={uploadOriginFormId}
				showInProgressUploadStatusBanner={saving.isUploadStatusVisible}
			/>
			<ScrolledContext value={requiredCount > 0 ? hideHeaderLine : reportScrolled}>
				<TessalineFormContext value={formContext}>
					<Form<FormValues, SubmissionOutcome | undefined>
						formRef={formRef}
						initialValues={{
							...answers,
							formId,
							submissionId: formSubmission.id,
							uploadOriginFormId,
						}}
						onBeforeSubmit={photos.isReadyToSave}
						onSubmit={saving.save}
						onSubmitSuccess={saving.handleOutcome}
						onSubmitError={saving.handleError}
						bannerErrors={photos.bannerErrors ?? saving.bannerErrors}
						localCacheKey={LocalCacheKeys.JOB_FORM_EDIT}
						localCacheId={draftId}
						showStickySaveButton
						renderStickySection={renderSubmitButton}
					>
						{questions}
					</Form>
				</TessalineFormContext>
			</ScrolledContext>
			<JobFormCompletedOverlay {...saving.completionOverlayProps} />
			<OfflineSaveOverlay overlayRef={saving.offlineOverlayRef} />
		</View>
	);
}

/** A component of its own, so that a change of the mode doesn't rerender the whole form. */
function EditMode() {
	useFormEditMode();
	return null;
}

const useStyles = buildThemedStyles(() => ({ screen: { flex: 1 } }));
