/*
 * Lays out the attachment choices as one scrolling list with the size bar below it. The cards for
 * uploads and for the record's document form the list's header, and the note files follow in
 * sections by type of note. Ticking a row changes the form's `noteFiles`, which comes back through
 * `useWatch` to mark the rows; the e-mail's own selection stays as it is until the form is saved.
 */
import { useMemo } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { SectionList, View } from "react-native";
import { LoadAndError } from "@/components/LoadAndError";
import { WorkflowObjectType } from "@/graphql/documents";
import { commonMessages } from "@/intl";
import { useAuthorize } from "@/providers/Authorization";
import { ActivityIndicator, buildThemedStyles, Card, Heading } from "@/tessaline";
import type { ChosenNoteFile } from "../../context";
import { type NoteFile, useNoteFileList } from "../../hooks/useNoteFileList";
import type { WorkflowObject } from "../SendByEmail/workflowObject";
import type { AttachmentValues } from "./AddEmailAttachments";
import { AttachmentSizeBar } from "./AttachmentSizeBar";
import { DeviceFilesUploader } from "./DeviceFilesUploader";
import { messages } from "./messages";
import { NoteFileRow } from "./NoteFileRow";
import { RecordDocumentCard } from "./RecordDocumentCard";
import { useAttachmentSize } from "./useAttachmentSize";

/** In the order in which they are shown. */
const noteTypes = ["InvoiceNote", "JobNote", "QuoteNote", "RequestNote", "ClientNote"] as const;

/**
 * For a job, a request or a client, the document card is left out.
 */
const typesWithDocument: WorkflowObjectType[] = [
	WorkflowObjectType.Form,
	WorkflowObjectType.Invoice,
	WorkflowObjectType.Quote,
];

/**
 * The file's `id` becomes `encodedId`, so comparing a listed file with a chosen one pairs these
 * two names. `note` and `status` are dropped.
 */
const toChosenNoteFile = ({
	id,
	fileName,
	fileSize,
	contentType,
	thumbnailUrl,
	url,
}: NoteFile): ChosenNoteFile => ({
	encodedId: id,
	fileName,
	fileSize,
	contentType,
	thumbnailUrl,
	url,
});

interface FileAttachmentsProps {
	workflowObject: WorkflowObject;
	/** Called with undefined when the user continues, which removes the last error. */
	onError: (text?: string) => void;
}

/** The phone's files, the record's own document and the files of its notes. */
export function FileAttachments({ workflowObject, onError }: FileAttachmentsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<AttachmentValues>();
	// Subscribes to the field, so that a tick renders the rows again. `getValues` in the handler
	// reads the current value without subscribing.
	const chosenNoteFiles = useWatch<AttachmentValues, "noteFiles">({ name: "noteFiles" });
	const { can } = useAuthorize();
	const { totalSize, validateFileSize } = useAttachmentSize(onError);
	const {
		noteFiles,
		loadingInitialContent,
		loadingNextPage,
		error: noteFilesError,
		nextPage,
		refresh,
	} = useNoteFileList(workflowObject);
	// A failed load counts only while no file is listed. If the second page fails, the first 30
	// files stay and no error card appears above them.
	const hasUnknownNoteFiles =
		loadingInitialContent || (noteFilesError !== undefined && noteFiles.length === 0);
	const showDefaultError = () => onError(formatMessage(commonMessages.defaultError));

	function changeNoteFile(file: NoteFile, isChosen: boolean): void {
		// Has to precede the size check: `useAttachmentSize` holds the same `onError`, and
		// clearing afterwards could wipe out its message.
		onError();
		// Taking the file out first means that choosing it twice still leaves one entry.
		const otherFiles = getValues("noteFiles").filter(({ encodedId }) => encodedId !== file.id);
		// Only adding is checked, so a file can be removed even when the limit is reached. A file
		// that doesn't fit leaves the form unchanged.
		if (isChosen && !validateFileSize(file.fileSize)) return;
		const newNoteFiles = isChosen ? [...otherFiles, toChosenNoteFile(file)] : otherFiles;
		setValue("noteFiles", newNoteFiles, { shouldDirty: true });
	}

	// Two files from job notes and one from a client note give two sections, "JobNote" before
	// "ClientNote". Within a section, files keep the order in which the service returned them.
	const sections = useMemo(() => {
		const allSections = noteTypes.map((noteType) => ({
			noteType,
			data: noteFiles.filter(({ note }) => note?.__typename === noteType),
		}));
		// An empty section would still show its heading.
		return allSections.filter(({ data }) => data.length > 0);
	}, [noteFiles]);

	// Passed to the list as an element. A component function created here would be a new type on
	// each render and would remount the uploader.
	const header = (
		<View style={styles.header}>
			{can("viewMobilePOSPilot") ? null : (
				<Card>
					<View style={styles.heading}>
						<Heading level="subHeading">{formatMessage(messages.uploadedFileText)}</Heading>
					</View>
					<DeviceFilesUploader onError={onError} validateFileSize={validateFileSize} />
				</Card>
			)}
			{typesWithDocument.includes(workflowObject.type) ? (
				<RecordDocumentCard workflowObject={workflowObject} onError={showDefaultError} />
			) : null}
			{hasUnknownNoteFiles ? (
				<LoadAndError loading={loadingInitialContent} error={noteFilesError} onRetry={refresh} />
			) : null}
		</View>
	);
	return (
		<View style={styles.screen}>
			<SectionList
				style={styles.list}
				sections={sections}
				keyExtractor={({ id }) => id}
				stickySectionHeadersEnabled={false}
				onEndReachedThreshold={0.5}
				onEndReached={() => void nextPage()}
				testID="notes-list"
				ListHeaderComponent={header}
				renderSectionHeader={({ section }) => (
					<View style={[styles.heading, styles.sectionHeading]}>
						<Heading level="subHeading">
							{formatMessage(messages.sectionTitle, { type: section.noteType.replace("Note", "") })}
						</Heading>
					</View>
				)}
				renderItem={({ item }) => (
					<NoteFileRow
						file={item}
						isChosen={chosenNoteFiles.some(({ encodedId }) => encodedId === item.id)}
						onChange={changeNoteFile}
						onError={showDefaultError}
					/>
				)}
				ListFooterComponent={
					loadingNextPage ? (
						<View style={styles.nextPage}>
							<ActivityIndicator />
						</View>
					) : undefined
				}
			/>
			<AttachmentSizeBar totalSize={totalSize} />
		</View>
	);
}

/**
 * `list` takes the height that is left, which keeps the size bar in view while the files scroll.
 */
const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, minHeight: 0 },
	list: { flex: 1 },
	header: { rowGap: tokens["space-small"], marginBottom: tokens["space-small"] },
	heading: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-base"] },
	sectionHeading: { backgroundColor: tokens["color-surface"] },
	nextPage: { padding: tokens["space-base"], alignItems: "center" },
}));
