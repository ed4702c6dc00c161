import { useLayoutEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { Form } from "@/components/Form";
import { isAttachmentUploadInProgress, useSaveAfterUploads } from "@/components/InputFile";
import type { HandleNoteError, Note, NoteType, ObjectViewContext } from "@/components/NoteList";
import { useSharedText } from "@/components/SharedText";
import { deleteWrite } from "@/graphql/offline";
import { addKeptNoteToDraft } from "@/modules/OfflineWrites";
import { navigateBack } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import {
	type FormBannerErrors,
	type FormHandle,
	type FormSubmitError,
	FormSubmitErrorType,
	InputText,
	useOnMount,
} from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { useFetchNewestNote } from "../../hooks/useFetchNewestNote";
import { useNoteLinkLocalStorage } from "../../hooks/useNoteLinkLocalStorage";
import { useNoteSaveTracking } from "../../hooks/useNoteSaveTracking";
import { getAvailableNoteLinks, getInitialValues, type NoteFormValues } from "../../utils/noteForm";
import type { NotePayload } from "../../utils/noteMutations";
import { Attachments } from "./Attachments";
import { messages } from "./messages";
import { NoteFormSection } from "./NoteFormSection";
import { NoteLinks } from "./NoteLinks";
import { RefusedNotes } from "./RefusedNotes";
import { useDeleteAction } from "./useDeleteAction";
import { useSaveNote } from "./useSaveNote";

interface NoteUpsertProps {
	objectViewContext: ObjectViewContext;
	noteType: NoteType;
	/** The note to edit; absent for a new one. */
	note?: Note;
	handleNoteError: HandleNoteError;
	autoOpenCamera?: boolean;
}

/** For a new note: its uploads go on after the save. */
const waitForNoFile = () => [];

/** Writes a note, with its files and the related work where it also shows. */
export function NoteUpsert({
	objectViewContext,
	noteType,
	note,
	handleNoteError,
	autoOpenCamera,
}: NoteUpsertProps) {
	const { formatMessage } = useIntl();
	const { account } = useAccountContext();
	const pciRule = usePciRule();
	const { getNoteLinkPreferences } = useNoteLinkLocalStorage();
	const savedFiles = note?.fileAttachments?.nodes ?? [];
	const tracking = useNoteSaveTracking(objectViewContext.type, savedFiles);

	const offeredLinks = getAvailableNoteLinks(noteType, account);
	const [initialValues] = useState(() =>
		getInitialValues({ note, offeredLinks, preference: getNoteLinkPreferences(noteType) }),
	);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	/** The refused notes whose text and files were inserted into this one. */
	const insertedNoteKeysRef = useRef<string[]>([]);
	const draftId = [objectViewContext.id, note?.id].filter((id) => id !== undefined);
	const draftKey = note ? LocalCacheKeys.NOTE_EDIT : LocalCacheKeys.NOTE_DRAFT;
	const draft = useLocalCache(draftKey, { id: draftId });
	const formRef = useRef<FormHandle<NoteFormValues>>(null);
	// A new note waits for its uploads by itself, but not for photos that are still being resized.
	const uploads = useSaveAfterUploads(formRef, note ? undefined : waitForNoFile);
	const fetchNewestNote = useFetchNewestNote(objectViewContext, note);
	const saveNote = useSaveNote({
		objectViewContext,
		noteType,
		note,
		handleNoteError,
		formRef,
		fetchNewestNote,
	});
	/** If the note is deleted, or no longer shared with this record, its opened version has to do. */
	const fetchMessage = async () => {
		const newestNote = (await fetchNewestNote()) ?? note;
		return newestNote?.message;
	};
	const sharedText = useSharedText({
		form: formRef,
		name: "message",
		fetchText: note && fetchMessage,
	});

	// biome-ignore lint/correctness/useExhaustiveDependencies: once, before the form brings its draft back
	useLayoutEffect(() => {
		if (!note) addKeptNoteToDraft(objectViewContext);
	}, []);
	useOnMount(() => {
		if (draft.applyFromLocalCache()) tracking.trackDraftReopened();
	});

	/** The files come first: what is saved is read before the search for others' changes, which may take a while. */
	async function isReadyToSave(values: NoteFormValues): Promise<boolean> {
		setBannerErrors(undefined);
		const areFilesReady = uploads.isReadyToSave();
		const isUploading = isAttachmentUploadInProgress(values.attachmentsToAdd);
		tracking.trackAttempt(values, { isPreparing: !areFilesReady && !isUploading });
		return areFilesReady && sharedText.isReadyToSave();
	}

	function showFailure(error: FormSubmitError) {
		tracking.trackFailure(error);
		if (error.errorType === FormSubmitErrorType.NetworkError)
			return setBannerErrors({ networkError: error.networkErrors });
		setBannerErrors({
			bannerError: {
				title: formatMessage(messages.serverValidationError),
				messages: Object.values(error.userErrors),
			},
		});
	}

	const deleteAction = useDeleteAction({
		note,
		noteType,
		fetchNewestNote,
		onDeleted: () => draft.removeLocalCache(),
		onError: showFailure,
	});

	return (
		<View style={styles.screen}>
			<Form<NoteFormValues, NotePayload | undefined>
				record={note?.id}
				formRef={formRef}
				onBeforeSubmit={isReadyToSave}
				initialValues={initialValues}
				onSubmit={saveNote}
				onSubmitSuccess={(payload) => {
					tracking.trackSuccess(payload?.data?.note?.id, note?.id);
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
				{note ? null : <RefusedNotes insertedNoteKeysRef={insertedNoteKeysRef} />}
				<NoteFormSection>
					<InputText
						name="message"
						placeholder={formatMessage(messages.messagePlaceholder)}
						multiline
						validations={pciRule}
					/>
				</NoteFormSection>
				<NoteFormSection title={formatMessage(messages.attachFilesHeader)}>
					<Attachments
						objectViewType={objectViewContext.type}
						isNew={!note}
						existingAttachments={savedFiles}
						autoOpenCamera={autoOpenCamera}
					/>
				</NoteFormSection>
				{offeredLinks.length > 0 ? <NoteLinks offeredLinks={offeredLinks} /> : null}
			</Form>
		</View>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
