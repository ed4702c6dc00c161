import isEqual from "fast-deep-equal";
import { type ComponentProps, useContext, useEffect, useMemo, useRef, useState } from "react";
import { useFormState } from "react-hook-form";
import { View } from "react-native";
import {
	applyChanges,
	CustomForm,
	countAnsweredRequiredQuestions,
	getAnswers,
	isSameAnswer,
	progressStatus,
	requiredQuestionKeys,
	useAsyncJobFormSubmissionsSplit,
	useJobFormTracking,
} from "@/components/CustomForm";
import { useSaveAfterUploads } from "@/components/InputFile";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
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
	getCurrentValues,
	getDefaultValues,
	ScrolledContext,
	type SubmitForm,
	TessalineFormContext,
} from "@/tessaline";
import { mergeListChanges } from "@/utils/mergeListChanges";
import { FileUploadStatusBanner } from "../../components/FileUploadStatusBanner";
import {
	JobFormEditSubmitButton,
	ProgressBanner,
	ProgressCounter,
} from "../../components/JobFormEditSubmitButton";
import { useJobFormDraft } from "../../hooks/useJobFormDraft";
import { LastUpdatedCard } from "./LastUpdatedCard";
import { JobFormCompletedOverlay, OfflineSaveOverlay } from "./overlays";
import { useSaving } from "./useSaving";

const services = { useConfirmBeforeBack, useInternalFormLocalCache: useJobFormDraft };

type Ticks = readonly string[];
/** A colleague's ticks show up beside those that aren't saved yet. A question that is new in the form has none yet. */
const followTicks = (held: Ticks = [], before: Ticks = [], next: Ticks = []) =>
	mergeListChanges(next, before, held);

/** The progress bar looks like part of the header: the line that shows scrolling is drawn below both. */
const keepsHeader = () => undefined;

interface VisitFormEditProps {
	/** The answers as the service has them. */
	formSubmission: SavedSubmission;
	visit: VisitOfForm;
}

export function VisitFormEdit({ formSubmission, visit }: VisitFormEditProps) {
	const styles = useStyles();
	const drawHeaderLine = useContext(ScrolledContext);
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

	const waiting = useFormSubmissionQueue().queuedSubmissions.filter(
		({ request }) => request.formId === formId && request.variables.visitId === visit.id,
	);
	const changes: FormValues = Object.assign(
		{},
		...waiting.map(({ request }) => request.variables.values),
	);
	const answers = useStable(
		applyChanges(
			useMemo(() => getAnswers(form), [form]),
			changes,
		),
	);
	const formServices = useMemo(() => {
		const lists = Object.keys(answers).filter((name) => Array.isArray(answers[name]));
		return {
			...services,
			mergeLists: Object.fromEntries(lists.map((name) => [name, followTicks])),
		};
	}, [answers]);
	// Ticks and answers that aren't changed here follow the service, and saved ones no longer count as changes. Any other
	// answer that is being changed keeps its baseline: by that, the save detects a colleague's change.
	useEffect(() => {
		if (!formRef.current) return;
		const { control, fillIn } = formRef.current;
		const [shown, typed] = [getDefaultValues(control), getCurrentValues(control)];
		const news = Object.entries(answers).filter(
			([name, answer]) =>
				!isEqual(answer, shown[name]) &&
				(Array.isArray(answer) ||
					isSameAnswer(name, typed[name], shown[name]) ||
					isSameAnswer(name, typed[name], answer)),
		);
		if (news.length > 0) fillIn(Object.fromEntries(news));
	}, [answers]);

	const isWaiting = waiting.some(({ error }) => !error);
	const requiredKeys = useMemo(() => requiredQuestionKeys(form), [form]);
	const [answeredCount, setAnsweredCount] = useState(
		() => countAnsweredRequiredQuestions(answers, requiredKeys).length,
	);
	const status = progressStatus(requiredKeys.length, answeredCount);
	const photos = useSaveAfterUploads(formRef, getPhotos);
	const saving = useSaving({
		formSubmission,
		visit,
		formRef,
		uploadOriginFormId,
		draftId,
		hadDraft,
		refusal: waiting.find(({ error }) => error)?.error,
		progress: { status, answeredCount, requiredCount: requiredKeys.length },
	});

	const questions = useMemo(
		() => (
			<>
				<EditMode />
				<ProgressCounter requiredKeys={requiredKeys} onChange={setAnsweredCount} />
				<LastUpdatedCard submission={formSubmission} isWaiting={isWaiting} />
				<CustomForm
					submission={formSubmission}
					editMode="inline"
					showRequiredIndicators
					requiresPCIValidation
					fileUploadContextEnabled={hasPhotoQueue}
				/>
			</>
		),
		[formSubmission, isWaiting, requiredKeys, hasPhotoQueue],
	);
	const renderSubmitButton = (submit: SubmitForm, _label: unknown, isSubmitting: boolean) => (
		<SubmitArea
			save={(next) => saving.start(next, submit)}
			progressStatus={status}
			isSubmitting={isSubmitting}
			recordDownloadCallback={() =>
				recordDownload(formSubmission, status, answeredCount, requiredKeys.length)
			}
			hasUnsent={isQueued ? !isOnline && waiting.length > 0 : isOnline && hadDraft}
			tellsOfChanges={isQueued && !isOnline}
		/>
	);
	return (
		<View style={styles.screen}>
			{requiredKeys.length > 0 ? (
				<ProgressBanner
					answeredQuestionCount={answeredCount}
					requiredQuestionCount={requiredKeys.length}
				/>
			) : null}
			<FileUploadStatusBanner
				uploadOriginFormId={uploadOriginFormId}
				showInProgressUploadStatusBanner={saving.showsUploads}
			/>
			<ScrolledContext value={requiredKeys.length > 0 ? keepsHeader : drawHeaderLine}>
				<TessalineFormContext value={formServices}>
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
						onSubmitSuccess={saving.goOn}
						onSubmitError={saving.tellFailure}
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
			<JobFormCompletedOverlay {...saving.completion} />
			<OfflineSaveOverlay overlayRef={saving.offlineOverlayRef} />
		</View>
	);
}

/** Returns the same object as long as its content is equal. */
function useStable<Value>(value: Value): Value {
	const held = useRef(value);
	if (!isEqual(held.current, value)) held.current = value;
	return held.current;
}

function EditMode() {
	useFormEditMode();
	return null;
}

type SubmitAreaProps = ComponentProps<typeof JobFormEditSubmitButton> & {
	hasUnsent: boolean;
	tellsOfChanges: boolean;
};

/** Inside the form, since unsaved input counts as unsent too. */
function SubmitArea({ hasUnsent, tellsOfChanges, ...button }: SubmitAreaProps) {
	const { isDirty } = useFormState();
	return (
		<JobFormEditSubmitButton
			{...button}
			showOfflineDescription={hasUnsent || (tellsOfChanges && isDirty)}
			isTyped={isDirty}
		/>
	);
}

const useStyles = buildThemedStyles(() => ({ screen: { flex: 1 } }));
