import { useMemo } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { SectionList, View } from "react-native";
import { isAttachmentUploadInProgress } from "@/components/InputFile";
import { LoadAndError } from "@/components/LoadAndError";
import { WorkflowObjectType } from "@/graphql/documents";
import { commonMessages } from "@/intl";
import { useAuthorize } from "@/providers/Authorization";
import {
	ActivityIndicator,
	buildThemedStyles,
	Card,
	Heading,
	ProgressBar,
	Text,
} from "@/tessaline";
import { EMAIL_ATTACHMENT_LIMIT_EXCEEDED, recordEvent } from "@/utils/analytics";
import { humanBytesToMb } from "@/utils/format";
import { AssociatedDocument } from "../../components/AttachmentPreviews";
import type { ChosenNoteFile } from "../../context";
import { type NoteFile, useNoteFileList } from "../../hooks/useNoteFileList";
import type { WorkflowObject } from "../SendByEmail/kinds";
import type { AttachmentValues } from "./AddEmailAttachments";
import { DeviceFilesUploader } from "./DeviceFilesUploader";
import { messages } from "./messages";
import { NoteFileRow, SelectableRow } from "./SelectableRow";

const LIMIT = 10_000_000;

/** In the order in which they are shown. */
const sections = ["InvoiceNote", "JobNote", "QuoteNote", "RequestNote", "ClientNote"] as const;

const withPdf: WorkflowObjectType[] = [
	WorkflowObjectType.Form,
	WorkflowObjectType.Invoice,
	WorkflowObjectType.Quote,
];

const sizeOf = ({ attachmentsToAdd, noteFiles }: AttachmentValues) =>
	noteFiles.reduce((sum, { fileSize }) => sum + fileSize, 0) +
	attachmentsToAdd.reduce(
		(sum, file) => sum + (isAttachmentUploadInProgress([file]) ? 0 : file.size),
		0,
	);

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
	const values = useWatch<AttachmentValues>() as AttachmentValues;
	const isFixed = useAuthorize().can("viewMobilePOSPilot");
	const list = useNoteFileList(workflowObject);
	const size = sizeOf(values);

	/** Returns whether a file of this size still fits. */
	const validateFileSize = (delta: number): boolean => {
		const current = getValues();
		const total = sizeOf(current);
		if (total + delta <= LIMIT) return true;
		onError(formatMessage(messages.exceededLimitMessage));
		recordEvent({
			name: EMAIL_ATTACHMENT_LIMIT_EXCEEDED,
			customAttributes: {
				attachments_count: String(current.attachmentsToAdd.length + current.noteFiles.length),
				total_attachment_size: `${humanBytesToMb(total)}MB`,
				rejected_file_size: `${humanBytesToMb(delta)}MB`,
			},
			sendToAmplitude: true,
		});
		return false;
	};
	const fail = () => onError(formatMessage(commonMessages.defaultError));

	const toggle = (file: NoteFile, isChosen: boolean) => {
		onError();
		const chosen = getValues("noteFiles");
		const others = chosen.filter(({ encodedId }) => encodedId !== file.id);
		if (isChosen && !validateFileSize(file.fileSize)) return;
		const { id: encodedId, fileName, fileSize, contentType, thumbnailUrl, url } = file;
		const one: ChosenNoteFile = { encodedId, fileName, fileSize, contentType, thumbnailUrl, url };
		setValue("noteFiles", isChosen ? [...others, one] : others, { shouldDirty: true });
	};

	const groups = useMemo(
		() =>
			sections
				.map((kind) => ({
					kind,
					data: list.noteFiles.filter(({ note }) => note?.__typename === kind),
				}))
				.filter(({ data }) => data.length > 0),
		[list.noteFiles],
	);
	const isUnknown = list.loadingInitialContent || Boolean(list.error && !list.noteFiles.length);
	return (
		<View style={styles.screen}>
			<SectionList
				style={styles.list}
				sections={groups}
				keyExtractor={({ id }) => id}
				stickySectionHeadersEnabled={false}
				onEndReachedThreshold={0.5}
				onEndReached={() => void list.nextPage()}
				testID="notes-list"
				ListHeaderComponent={
					<View style={styles.bands}>
						{isFixed ? null : (
							<Card>
								<View style={styles.heading}>
									<Heading level="subHeading">{formatMessage(messages.uploadedFileText)}</Heading>
								</View>
								<DeviceFilesUploader onError={onError} validateFileSize={validateFileSize} />
							</Card>
						)}
						{withPdf.includes(workflowObject.type) ? (
							<Card>
								<View style={styles.heading}>
									<Heading level="subHeading">
										{formatMessage(messages.pdfTitle, { type: workflowObject.type })}
									</Heading>
								</View>
								<SelectableRow
									text={workflowObject.defaultFileName}
									first={<AssociatedDocument workflowObject={workflowObject} onError={fail} />}
									isChosen={values.attachPdf}
									onChange={
										workflowObject.type === WorkflowObjectType.Form
											? undefined
											: (isChosen) => setValue("attachPdf", isChosen, { shouldDirty: true })
									}
								/>
							</Card>
						) : null}
						{isUnknown ? (
							<LoadAndError
								loading={list.loadingInitialContent}
								error={list.error}
								onRetry={list.refresh}
							/>
						) : null}
					</View>
				}
				renderSectionHeader={({ section: { kind } }) => (
					<View style={[styles.heading, styles.section]}>
						<Heading level="subHeading">
							{formatMessage(messages.sectionTitle, { type: kind.replace("Note", "") })}
						</Heading>
					</View>
				)}
				renderItem={({ item }) => (
					<NoteFileRow
						file={item}
						isChosen={values.noteFiles.some(({ encodedId }) => encodedId === item.id)}
						onChange={toggle}
						onError={fail}
					/>
				)}
				ListFooterComponent={
					list.loadingNextPage ? (
						<View style={styles.more}>
							<ActivityIndicator />
						</View>
					) : undefined
				}
			/>
			<View style={styles.gauge}>
				<ProgressBar
					total={LIMIT}
					current={size}
					header={
						<Text level="textSupporting">
							{formatMessage(messages.uploadSize, {
								currentSize: `${humanBytesToMb(size)} MB`,
								maxSize: `${humanBytesToMb(LIMIT, 0)} MB`,
							})}
						</Text>
					}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, minHeight: 0 },
	list: { flex: 1 },
	bands: { rowGap: tokens["space-small"], marginBottom: tokens["space-small"] },
	heading: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-base"] },
	section: { backgroundColor: tokens["color-surface"] },
	more: { padding: tokens["space-base"], alignItems: "center" },
	gauge: {
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		borderTopWidth: tokens["border-base"],
		borderTopColor: tokens["color-border"],
	},
}));
