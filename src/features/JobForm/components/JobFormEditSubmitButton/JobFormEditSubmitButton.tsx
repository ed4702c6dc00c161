import { useIntl } from "react-intl";
import { View } from "react-native";
import { ProgressStatus, useAsyncJobFormSubmissionsSplit } from "@/components/CustomForm";
import { useAuthorize } from "@/providers/Authorization";
import { Button, ButtonGroup, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";
import { type NextNavigationPage, NextNavigationPages } from "./nextNavigationPages";

const saveLabels = {
	[ProgressStatus.COMPLETE]: messages.markCompleteButtonLabel,
	[ProgressStatus.INCOMPLETE]: messages.saveProgressButtonLabel,
	[ProgressStatus.NO_REQUIRED_QUESTIONS]: messages.saveButtonLabel,
};

interface JobFormEditSubmitButtonProps {
	save: (nextPage: NextNavigationPage) => void;
	progressStatus: ProgressStatus;
	isSubmitting: boolean;
	recordDownloadCallback: () => void;
	/** Says that the phone has changes that the service lacks. */
	showOfflineDescription?: boolean;
	hasUnsavedChanges?: boolean;
}

/** Saves a job form; users who deal with clients can also send it to them. */
export function JobFormEditSubmitButton({
	save,
	progressStatus,
	isSubmitting,
	recordDownloadCallback,
	showOfflineDescription = false,
	hasUnsavedChanges = false,
}: JobFormEditSubmitButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const isQueued = useAsyncJobFormSubmissionsSplit();
	const saveButton = {
		label: formatMessage(saveLabels[progressStatus]),
		loading: isSubmitting,
		onPress: () => save(NextNavigationPages.VisitPage),
	};
	const buttonType = progressStatus === ProgressStatus.INCOMPLETE ? "secondary" : "primary";

	function describeUnsentChanges(): string {
		if (!isQueued)
			return formatMessage(messages.offlineUnsyncedChangesDescription, {
				CTALabel: saveButton.label,
			});
		if (hasUnsavedChanges) return formatMessage(messages.typedDescription);
		return formatMessage(messages.onlineUnsyncedChangesDescription);
	}

	return (
		<View style={styles.submitArea}>
			{can("viewClients") ? (
				<ButtonGroup allowTapWhenOffline>
					<ButtonGroup.PrimaryAction {...saveButton} buttonType={buttonType} />
					<ButtonGroup.SecondaryAction
						label={formatMessage(messages.reviewAndSendLabel)}
						icon="email"
						onPress={() => save(NextNavigationPages.SubmissionPreviewPage)}
					/>
					<ButtonGroup.SecondaryAction
						label={formatMessage(messages.reviewAndDownloadLabel)}
						icon="download"
						onPress={() => {
							save(NextNavigationPages.VisitFormEditPage);
							recordDownloadCallback();
						}}
					/>
				</ButtonGroup>
			) : (
				<Button {...saveButton} type={buttonType} />
			)}
			{showOfflineDescription ? (
				<View style={styles.description}>
					<Text level="textSupporting" variation="subdued" align="center">
						{describeUnsentChanges()}
					</Text>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	submitArea: { gap: tokens["space-small"] },
	description: {
		padding: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
