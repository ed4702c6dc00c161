import { useIntl } from "react-intl";
import { View } from "react-native";
import { useFileUploadFormBanner } from "@/providers/FileUpload";
import { ActionLabel, Banner, buildThemedStyles, PressableRow, Text } from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { messages } from "./messages";

interface FileUploadStatusBannerProps {
	/** The form's id in the upload queue. */
	uploadOriginFormId: string;
	/** The user tried to save before all photos were uploaded. */
	showInProgressUploadStatusBanner: boolean;
}

/** Shows the state of a form's photo uploads, if it matters. */
export function FileUploadStatusBanner({
	uploadOriginFormId,
	showInProgressUploadStatusBanner,
}: FileUploadStatusBannerProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { failedUploadCount, completedUploadCount, totalUploadCount, retryUploads, removeUploads } =
		useFileUploadFormBanner({ formId: uploadOriginFormId });

	async function askAndRemoveUploads(): Promise<void> {
		const isConfirmed = await askForConfirmation({
			title: formatMessage(messages.removeConfirmTitle),
			description: formatMessage(messages.removeConfirmDetail),
			cancel: formatMessage(messages.removeConfirmCancel),
			confirm: formatMessage(messages.removeConfirmRemove),
			isDestructive: true,
		});
		if (isConfirmed) removeUploads();
	}

	if (failedUploadCount > 0)
		return (
			<Banner type="error">
				<Text>
					{formatMessage(messages.uploadsFailed, { failedUploadCount, totalUploadCount })}
				</Text>
				<View style={styles.actions}>
					<PressableRow onPress={retryUploads} style={styles.action}>
						<ActionLabel>{formatMessage(messages.retry)}</ActionLabel>
					</PressableRow>
					<Text variation="subdued">|</Text>
					<PressableRow onPress={() => void askAndRemoveUploads()} style={styles.action}>
						<ActionLabel>{formatMessage(messages.remove)}</ActionLabel>
					</PressableRow>
				</View>
			</Banner>
		);
	if (!showInProgressUploadStatusBanner) return null;
	return completedUploadCount === totalUploadCount ? (
		<Banner type="success">{formatMessage(messages.uploadsCompleted)}</Banner>
	) : (
		<Banner type="notice">
			{formatMessage(messages.uploadsAttempting, { completedUploadCount, totalUploadCount })}
		</Banner>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	actions: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	action: { minHeight: 44, justifyContent: "center" },
}));
