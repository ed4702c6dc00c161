import type { PropsWithChildren } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { InputFile2 } from "@/components/InputFile";
import { useFileUpload } from "@/providers/FileUpload";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles, ErrorMessageWrapper, InlineLabel, Text } from "@/tessaline";
import {
	type AttachmentsInputProps,
	AttachmentsInputProvider,
	useAttachmentsInputContext,
} from "./AttachmentsInputContext";
import { ExistingAttachments, FileRenderer } from "./attachmentTiles";
import { messages } from "./messages";

/** Photos as an answer. New ones go into the app-wide upload queue, even offline. */
export function AttachmentsInput(props: AttachmentsInputProps) {
	return (
		<AttachmentsInputProvider value={props}>
			<Footer>
				<Header />
				<Body>
					<AttachNew />
					<ExistingList />
					<NewList />
				</Body>
			</Footer>
		</AttachmentsInputProvider>
	);
}

function Header() {
	const styles = useStyles();
	const { label, missingText, numberOfAttachedFiles, attachmentLimit } =
		useAttachmentsInputContext();
	return (
		<View style={styles.header}>
			<View style={styles.label}>
				{label ? (
					<Text level="textSupporting" variation="subdued">
						{label}
					</Text>
				) : null}
			</View>
			{missingText ? (
				<Text level="textSupporting" emphasis="strong">
					{missingText}
				</Text>
			) : null}
			<InlineLabel size="small">{`${numberOfAttachedFiles}/${attachmentLimit}`}</InlineLabel>
		</View>
	);
}

function Body({ children }: PropsWithChildren) {
	const styles = useStyles();
	return <View style={styles.body}>{children}</View>;
}

function AttachNew() {
	const { formatMessage } = useIntl();
	const { upload, handleInputFileError, attachmentLimit, numberOfAttachedFiles } =
		useAttachmentsInputContext();
	return (
		<InputFile2
			allowedTypes={["images"]}
			type="multiSelect"
			imageQuality="small"
			icon="camera"
			fullHeight
			handleUploadFiles={upload}
			onInputError={handleInputFileError}
			validations={{
				maxFiles: {
					count: attachmentLimit - numberOfAttachedFiles,
					customErrorMessage: formatMessage(messages.maxFilesError),
				},
				clearValidations: () => undefined,
			}}
			telemetryTag="job_form"
		/>
	);
}

function ExistingList() {
	const { existingAttachments, handleOpenImagePreview } = useAttachmentsInputContext();
	return (
		<ExistingAttachments
			fields={existingAttachments}
			onPreviewPress={(attachment) => handleOpenImagePreview(attachment, true)}
		/>
	);
}

function NewList() {
	const { newAttachments = [] } = useAttachmentsInputContext();
	return newAttachments.map(({ uuid }) => <NewAttachment key={uuid} fileUUID={uuid} />);
}

function NewAttachment({ fileUUID }: { fileUUID: string }) {
	const upload = useFileUpload(fileUUID);
	const isOnline = useIsDeviceOnline();
	const { handleOpenImagePreview, removeNewAttachment, retryUpload } = useAttachmentsInputContext();
	return upload ? (
		<FileRenderer
			file={upload}
			onPreviewPress={(file) => handleOpenImagePreview(file, isOnline)}
			removeFile={({ uuid }) => removeNewAttachment(uuid)}
			retryFile={({ uuid }) => retryUpload(uuid)}
		/>
	) : null;
}

/** A hint or an error below the photos. */
function Footer({ children }: PropsWithChildren) {
	const { errorMessage, assistiveText } = useAttachmentsInputContext();
	return (
		<ErrorMessageWrapper message={errorMessage}>
			{children}
			{assistiveText && !errorMessage ? (
				<Text level="textSupporting" variation="subdued">
					{assistiveText}
				</Text>
			) : null}
		</ErrorMessageWrapper>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: { flexDirection: "row", alignItems: "flex-start", gap: tokens["space-small"] },
	label: { flex: 1 },
	body: { flexDirection: "row", flexWrap: "wrap", paddingTop: tokens["space-small"] },
}));

AttachmentsInput.Provider = AttachmentsInputProvider;
AttachmentsInput.Header = Header;
AttachmentsInput.Body = Body;
AttachmentsInput.AttachNew = AttachNew;
AttachmentsInput.NewList = NewList;
AttachmentsInput.NewAttachment = NewAttachment;
AttachmentsInput.ExistingList = ExistingList;
AttachmentsInput.Footer = Footer;
