/*
 * Shows the attachments' total size against the limit, as a text and as a progress bar. Both take
 * the limit from `MAX_ATTACHMENTS_BYTES`, so they can't disagree when it changes.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, ProgressBar, Text } from "@/tessaline";
import { humanBytesToMb } from "@/utils/format";
import { messages } from "./messages";
import { MAX_ATTACHMENTS_BYTES } from "./useAttachmentSize";

/** How much of the e-mail's limit the attachments take. */
export function AttachmentSizeBar({ totalSize }: { totalSize: number }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// The unit is added here, so the message only places two finished texts. The bar below gets
	// the raw bytes instead.
	const sizeText = formatMessage(messages.uploadSize, {
		currentSize: `${humanBytesToMb(totalSize)} MB`,
		maxSize: `${humanBytesToMb(MAX_ATTACHMENTS_BYTES, 0)} MB`,
	});
	return (
		<View style={styles.sizeBar}>
			<ProgressBar
				total={MAX_ATTACHMENTS_BYTES}
				current={totalSize}
				header={<Text level="textSupporting">{sizeText}</Text>}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	sizeBar: {
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		borderTopWidth: tokens["border-base"],
		borderTopColor: tokens["color-border"],
	},
}));
