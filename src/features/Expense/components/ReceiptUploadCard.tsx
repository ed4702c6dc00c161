import { useApolloClient } from "@apollo/client/react";
import { useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useGalleryPreview } from "@/components/GalleryPreview";
import {
	type AddedFile,
	FileUploadSource,
	fetchInternalUploadParams,
	InputFile,
	type InputFileProps,
	isAttachmentUploadInProgress,
	useTrackingEvents,
} from "@/components/InputFile";
import { UploadDestinationsEnum } from "@/graphql/enums";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { files } from "@/platform/files";
import { StatusCode } from "@/providers/FileUpload";
import {
	Banner,
	Button,
	buildThemedStyles,
	Card,
	Content,
	FormatFile,
	Glimmer,
	Heading,
	tokens,
} from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { messages } from "./messages";

type Report = (file: AddedFile) => void;

interface ReceiptUploadCardProps extends Pick<InputFileProps, "restoredFiles"> {
	receiptFile?: AddedFile;
	/** Chosen, and not on its way yet. */
	onReceiptSelected: Report;
	onReceiptUploadStart: Report;
	onReceiptUploadProgress: Report;
	onReceiptUploadComplete: Report;
	onReceiptFailure: Report;
	onReceiptRemoved: () => void;
	onUploadAgain: Report;
	/** True from the press on the button until the chosen file stands in the card. */
	onSelectingChange: (isSelecting: boolean) => void;
	/** Says that a receipt didn't survive the end of the app. */
	lostFiles?: string;
}

/** Takes one receipt, a photo or a file, and uploads it at once. */
export function ReceiptUploadCard({
	receiptFile,
	restoredFiles,
	onReceiptSelected,
	onReceiptUploadStart,
	onReceiptUploadProgress,
	onReceiptUploadComplete,
	onReceiptFailure,
	onReceiptRemoved,
	onUploadAgain,
	onSelectingChange,
	lostFiles,
}: ReceiptUploadCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const getUploadParams = useMemo(
		() => fetchInternalUploadParams(client, UploadDestinationsEnum.UPLOADS),
		[client],
	);
	const track = useTrackingEvents(FileUploadSource.Expense);
	const [isSelecting, setIsSelecting] = useState(false);
	const [inputError, setInputError] = useState<string>();
	const changeSelecting = (value: boolean) => {
		setIsSelecting(value);
		onSelectingChange(value);
	};

	function remove(file: AddedFile) {
		if (isAttachmentUploadInProgress([file])) {
			file.cancel?.();
			track.recordFileUploadCanceledEvent(file);
		}
		onReceiptRemoved();
	}

	return (
		<Card>
			<Content childSpacing="small">
				<Heading level="subHeading">{formatMessage(messages.attachReceiptHeader)}</Heading>
				{inputError ? <Banner type="error">{inputError}</Banner> : null}
				{lostFiles && !receiptFile ? <Banner type="warning">{lostFiles}</Banner> : null}
				{/* It carries the upload, so it stays while the receipt stands in its place. */}
				<View style={(receiptFile || isSelecting) && styles.away}>
					<InputFile
						accessibilityLabel={formatMessage(messages.attachReceiptHeader)}
						telemetryTag="expense"
						imageQuality="large"
						getUploadParams={getUploadParams}
						restoredFiles={restoredFiles}
						onInputError={setInputError}
						onSelectionBegin={() => {
							setInputError(undefined);
							changeSelecting(true);
						}}
						onSelectionEnd={() => changeSelecting(false)}
						onFileSelected={onReceiptSelected}
						onUploadWaiting={onReceiptUploadProgress}
						onUploadStart={(file) => {
							track.recordFileUploadStartedEvent(file);
							onReceiptUploadStart(file);
						}}
						onUploadProgress={onReceiptUploadProgress}
						onUploadComplete={(file) => {
							// A failure is reported here as well, first.
							if (file.status !== StatusCode.Completed || file.progress !== 1) return;
							track.recordFileUploadCompletedEvent(file);
							onReceiptUploadComplete(file);
						}}
						onUploadError={(file) => {
							track.recordFileUploadFailedEvent(file);
							onReceiptFailure(file);
						}}
					/>
				</View>
				{receiptFile ? (
					<Receipt
						file={receiptFile}
						onRemove={() => remove(receiptFile)}
						onUploadAgain={() => onUploadAgain(receiptFile)}
					/>
				) : null}
				{isSelecting && !receiptFile ? (
					<Glimmer shape="square" width={tokens["space-extravagant"]} />
				) : null}
			</Content>
		</Card>
	);
}

interface ReceiptProps {
	file: AddedFile;
	onRemove: () => void;
	onUploadAgain: () => void;
}

function Receipt({ file, onRemove, onUploadAgain }: ReceiptProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { openGalleryPreview } = useGalleryPreview();
	const { name, type, sourcePath, thumbnailUrl, status } = file;

	function show() {
		if (!type.includes("image")) return void files.view(sourcePath, type).catch(() => undefined);
		openGalleryPreview({
			images: [{ path: sourcePath, thumbnailPath: thumbnailUrl || sourcePath }],
			source: "Expense Create",
		});
	}
	const askToRemove = () =>
		alerts.alert(
			formatMessage(messages.cancelUploadHeader),
			formatMessage(messages.cancelUploadBody),
			[
				{ text: formatMessage(messages.cancelUploadCancel), style: "cancel" },
				{
					text: formatMessage(messages.cancelUploadConfirm),
					style: "destructive",
					onPress: onRemove,
				},
			],
		);
	return (
		<View style={styles.receipt}>
			<FormatFile
				// A restored receipt that had arrived shows no bar; one on its way again begins a new one.
				key={file.uuid}
				file={file}
				styleInGrid
				accessibilityLabel={name}
				createThumbnail={createThumbnail}
				onTap={show}
			/>
			<View style={styles.actions}>
				{status === StatusCode.Failed ? (
					<Button
						label={formatMessage(commonMessages.tryAgain)}
						type="secondary"
						size="small"
						fullWidth={false}
						onPress={onUploadAgain}
					/>
				) : null}
				<Button
					label={formatMessage(messages.cancelUploadConfirm)}
					accessibilityLabel={formatMessage(messages.cancelUploadHeader)}
					type="tertiary"
					variation="destructive"
					size="small"
					fullWidth={false}
					onPress={askToRemove}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((theme) => ({
	away: { display: "none" },
	receipt: { flexDirection: "row", alignItems: "center" },
	actions: { flexDirection: "row", flexWrap: "wrap", flex: 1, gap: theme["space-small"] },
}));
