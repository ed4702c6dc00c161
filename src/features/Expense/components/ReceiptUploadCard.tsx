import { useMemo, useState } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useGalleryPreview, useOpenInOtherApp } from "@/components/GalleryPreview";
import {
	type AddedFile,
	FileUploadSource,
	InputFile,
	isAttachmentUploadInProgress,
	useInternalUpload,
	useTrackingEvents,
	useUploads,
} from "@/components/InputFile";
import { UploadDestinationsEnum } from "@/graphql/enums";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { StatusCode } from "@/providers/FileUpload";
import { Banner, Button, buildThemedStyles, Card, Content, FormatFile, Heading } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import type { ExpenseValues } from "./expenseValues";
import { messages } from "./messages";

const toList = (file: AddedFile | undefined) => (file ? [file] : []);

/**
 * Attaches one receipt, a photo or a file, and uploads it at once. It is a form field, so that the draft restores it:
 * phones may end the app while the camera is open.
 */
export function ReceiptUploadCard() {
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<ExpenseValues>();
	const receiptFile = useWatch<ExpenseValues, "receiptFile">({ name: "receiptFile" });
	const uploadTarget = useInternalUpload(UploadDestinationsEnum.UPLOADS);
	const tracking = useTrackingEvents(FileUploadSource.Expense);
	const [inputError, setInputError] = useState<string>();

	const addedFiles = useMemo(() => toList(receiptFile), [receiptFile]);
	const { inputProps, lostFilesMessage, removeFile, uploadAgain } = useUploads(
		{
			addedFiles,
			readFiles: () => toList(getValues("receiptFile")),
			writeFiles: ([file]) => setValue("receiptFile", file, { shouldDirty: true }),
		},
		{ isSingle: true, track: tracking },
	);
	return (
		<Card>
			<Content childSpacing="small">
				<Heading level="subHeading">{formatMessage(messages.attachReceiptHeader)}</Heading>
				{inputError ? <Banner type="error">{inputError}</Banner> : null}
				{lostFilesMessage && !receiptFile ? (
					<Banner type="warning">{lostFilesMessage}</Banner>
				) : null}
				<InputFile
					{...uploadTarget}
					{...inputProps}
					accessibilityLabel={formatMessage(messages.attachReceiptHeader)}
					telemetryTag="expense"
					imageQuality="large"
					isHidden={Boolean(receiptFile)}
					onInputError={setInputError}
					onSelectionBegin={() => setInputError(undefined)}
				/>
				{receiptFile ? (
					<Receipt
						file={receiptFile}
						onRemove={() => {
							if (isAttachmentUploadInProgress([receiptFile]))
								tracking.recordFileUploadCanceledEvent(receiptFile);
							removeFile(receiptFile);
						}}
						onUploadAgain={() => uploadAgain(receiptFile)}
					/>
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
	const openInOtherApp = useOpenInOtherApp();
	const { name, type, sourcePath, thumbnailUrl, status } = file;

	function openReceipt() {
		if (!type.includes("image")) return openInOtherApp(sourcePath, type);
		openGalleryPreview({
			images: [{ path: sourcePath, thumbnailPath: thumbnailUrl || sourcePath }],
			source: "Expense Create",
		});
	}
	const confirmRemoval = () =>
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
				// Whether there is a progress bar is decided when the tile mounts, so each receipt has its own tile.
				key={file.uuid}
				file={file}
				styleInGrid
				accessibilityLabel={name}
				createThumbnail={createThumbnail}
				onTap={openReceipt}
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
					onPress={confirmRemoval}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((theme) => ({
	receipt: { flexDirection: "row", alignItems: "center" },
	actions: { flexDirection: "row", flexWrap: "wrap", flex: 1, gap: theme["space-small"] },
}));
