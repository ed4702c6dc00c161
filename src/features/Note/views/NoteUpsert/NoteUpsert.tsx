import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Form, sendChanges } from "@/components/Form";
import {
	filesToDelete,
	isAttachmentUploadInProgress,
	useSaveAfterUploads,
} from "@/components/InputFile";
import type { HandleNoteError, Note, NoteType, ObjectViewContext } from "@/components/NoteList";
import { useSharedText } from "@/components/SharedText";
import { deleteWrite } from "@/graphql/offline";
import { fetchNewest } from "@/graphql/submit";
import { attemptsInForm } from "@/hooks/useSaveOnce";
import { addKeptNoteToDraft } from "@/modules/OfflineWrites";
import { navigateBack } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import {
	buildThemedStyles,
	Checkbox,
	CheckboxGroup,
	type FormBannerErrors,
	type FormHandle,
	type FormSubmitError,
	FormSubmitErrorType,
	Heading,
	InputText,
	showToast,
	Text,
} from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { usePciRule } from "@/utils/pciCompliance";
import { useDeleteNote } from "../../hooks/useDeleteNote";
import { useEditNoteOnce } from "../../hooks/useEditNoteOnce";
import { useFetchNewestNote } from "../../hooks/useFetchNewestNote";
import { useNoteLinkLocalStorage } from "../../hooks/useNoteLinkLocalStorage";
import { useNoteSaveReports } from "../../hooks/useNoteSaveReports";
import { useNoteUpsert } from "../../hooks/useNoteUpsert";
import {
	getAvailableNoteLinks,
	getInitialValues,
	type NoteFormValues,
	toEditInput,
	uploadedFilesOfNote,
} from "../../utils/noteForm";
import type { NotePayload } from "../../utils/noteMutations";
import { Attachments } from "./Attachments";
import { messages } from "./messages";
import { RefusedNotes } from "./RefusedNotes";

interface NoteUpsertProps {
	objectViewContext: ObjectViewContext;
	noteType: NoteType;
	/** The note to edit; absent for a new one. */
	note?: Note;
	handleNoteError: HandleNoteError;
	autoOpenCamera?: boolean;
}

const createUserError = (message: string): FormSubmitError => ({
	errorType: FormSubmitErrorType.UserError,
	userErrors: { "": message },
});

const waitForNoFile = () => [];

/** Writes a note, with its files and the related work where it also shows. */
export function NoteUpsert({
	objectViewContext,
	noteType,
	note,
	handleNoteError,
	autoOpenCamera,
}: NoteUpsertProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { account } = useAccountContext();
	const pciRule = usePciRule();
	const { getNoteLinkPreferences } = useNoteLinkLocalStorage();
	const { createNote, editNote } = useNoteUpsert({ objectViewContext, noteType, handleNoteError });
	const savedFiles = note?.fileAttachments?.nodes ?? [];
	const reports = useNoteSaveReports(objectViewContext.type, savedFiles);

	const offeredLinks = getAvailableNoteLinks(noteType, account);
	const [initialValues] = useState(() =>
		getInitialValues({ note, offeredLinks, preference: getNoteLinkPreferences(noteType) }),
	);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const insertedNoteKeysRef = useRef<string[]>([]);
	const draftId = [objectViewContext.id, note?.id].filter((id) => id !== undefined);
	const draftKey = note ? LocalCacheKeys.NOTE_EDIT : LocalCacheKeys.NOTE_DRAFT;
	const draft = useLocalCache(draftKey, { id: draftId });
	const formRef = useRef<FormHandle<NoteFormValues>>(null);
	// A new note waits for its uploads by itself, but not for photos that are still being resized.
	const uploads = useSaveAfterUploads(formRef, note ? undefined : waitForNoFile);
	const fetchNewestNote = useFetchNewestNote(objectViewContext, note);
	const deleteNote = useDeleteNote(noteType, fetchNewestNote);
	const editNoteOnce = useEditNoteOnce(
		editNote,
		fetchNewestNote,
		attemptsInForm(formRef, "sentEdits"),
		savedFiles,
	);
	// If the note is deleted, or no longer shared with this record, the save is refused.
	const fetchNote = async () => (await fetchNewestNote()) ?? note;
	const sharedText = useSharedText({
		form: formRef,
		name: "message",
		fetchText: note && (async () => (await fetchNote())?.message),
	});

	// biome-ignore lint/correctness/useExhaustiveDependencies: once, before the form brings its draft back
	useLayoutEffect(() => {
		if (!note) addKeptNoteToDraft(objectViewContext);
	}, []);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form brings it back
	useEffect(() => {
		if (draft.applyFromLocalCache()) reports.draftReopened();
	}, []);

	const saveChanges = (noteId: string) =>
		sendChanges<NoteFormValues, NotePayload>(async (changes, before, values) => {
			const newestLinks = changes.linkedTo && (await fetchNewest(fetchNote)).linkedTo;
			const input = { noteId, ...toEditInput({ noteType, changes, before, values, newestLinks }) };
			const added = input.attachmentsToAdd ? uploadedFilesOfNote(values) : [];
			return editNoteOnce({ input, names: added.map(({ name }) => name) });
		});

	/** The files come first: what is saved is read before the search for others' changes, which may take a while. */
	async function isReadyToSave(values: NoteFormValues): Promise<boolean> {
		setBannerErrors(undefined);
		const isReady = uploads.isReadyToSave();
		const isUploading = isAttachmentUploadInProgress(values.attachmentsToAdd);
		reports.attempt(values, { isPreparing: !isReady && !isUploading });
		return isReady && sharedText.isReadyToSave();
	}

	async function save(
		values: NoteFormValues,
		changes: Partial<NoteFormValues>,
		before: Partial<NoteFormValues>,
	): Promise<NotePayload | undefined> {
		const added = note ? uploadedFilesOfNote(values) : values.attachmentsToAdd;
		const hasFiles = added.length > 0 || savedFiles.length > filesToDelete(values).length;
		// An empty note counts as a mistake.
		const isEmpty = !values.message?.trim() && !hasFiles;
		if (isEmpty) throw createUserError(formatMessage(messages.emptyNote));
		return note ? saveChanges(note.id)(values, changes, before) : createNote(values);
	}

	function showFailure(error: FormSubmitError) {
		reports.failure(error);
		if (error.errorType === FormSubmitErrorType.NetworkError)
			return setBannerErrors({ networkError: error.networkErrors });
		const told = Object.values(error.userErrors);
		const title = formatMessage(messages.serverValidationError);
		setBannerErrors({ bannerError: { title, messages: told } });
	}

	const confirmDeletion = () =>
		askForConfirmation({
			title: formatMessage(messages.deleteConfirmationTitleLabel),
			description: formatMessage(messages.deleteConfirmationDescriptionLabel),
			cancel: formatMessage(messages.cancelAlertOption),
			confirm: formatMessage(messages.confirmDeleteAlertOption),
			isDestructive: true,
		});
	const deleteAction = note &&
		can("deleteNotes") && {
			label: formatMessage(messages.deleteLabel),
			icon: "trash" as const,
			destructive: true,
			handleAction: {
				onBeforeSubmit: confirmDeletion,
				onSubmit: () => deleteNote(note),
				onSubmitError: (error: unknown) => showFailure(error as FormSubmitError),
				// Unsaved changes are deleted with the note, without a question.
				resetFormOnSubmit: true,
				onSubmitSuccess() {
					draft.removeLocalCache();
					showToast({
						message: formatMessage(messages.deleteToastMessage),
						bottomTabsVisible: true,
					});
					navigateBack();
				},
			},
		};

	return (
		<View style={styles.screen}>
			<Form<NoteFormValues, NotePayload | undefined>
				record={note?.id}
				formRef={formRef}
				onBeforeSubmit={isReadyToSave}
				initialValues={initialValues}
				onSubmit={save}
				onSubmitSuccess={(payload) => {
					reports.success(payload?.data?.note?.id, note?.id);
					for (const key of insertedNoteKeysRef.current) deleteWrite(key);
					navigateBack();
				}}
				onSubmitError={showFailure}
				bannerErrors={uploads.bannerErrors ?? bannerErrors}
				saveButtonLabel={formatMessage(messages.saveButtonLabel)}
				showStickySaveButton
				secondaryActions={deleteAction ? [deleteAction] : undefined}
				localCacheKey={draftKey}
				localCacheId={draftId}
			>
				{sharedText.conflictNotice}
				{note ? null : (
					<RefusedNotes takenRef={insertedNoteKeysRef} askToDelete={confirmDeletion} />
				)}
				<View style={styles.section}>
					<InputText
						name="message"
						placeholder={formatMessage(messages.messagePlaceholder)}
						multiline
						validations={pciRule}
					/>
				</View>
				<View style={styles.section}>
					<Heading level="subHeading">{formatMessage(messages.attachFilesHeader)}</Heading>
					<Attachments
						objectViewType={objectViewContext.type}
						isNew={!note}
						existingAttachments={savedFiles}
						autoOpenCamera={autoOpenCamera}
					/>
				</View>
				{offeredLinks.length ? (
					<View style={styles.section}>
						<Heading level="subHeading">{formatMessage(messages.linkNoteHeader)}</Heading>
						<View style={styles.description}>
							<Text variation="subdued">{formatMessage(messages.linkNoteDescription)}</Text>
						</View>
						<CheckboxGroup name="linkedTo">
							{offeredLinks.map((key) => (
								<Checkbox key={key} name={key} label={formatMessage(messages[key])} />
							))}
						</CheckboxGroup>
					</View>
				) : null}
			</Form>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	section: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-base"],
		marginBottom: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
	description: { paddingTop: tokens["space-smaller"], paddingBottom: tokens["space-small"] },
}));
