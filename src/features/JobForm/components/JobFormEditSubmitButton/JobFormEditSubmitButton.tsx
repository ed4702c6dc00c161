import { useIntl } from "react-intl";
import { View } from "react-native";
import { ProgressStatus, useAsyncJobFormSubmissionsSplit } from "@/components/CustomForm";
import { useAuthorize } from "@/providers/Authorization";
import { Button, ButtonGroup, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";

/** Where saving a form leads. */
export const NextNavigationPages = {
	VisitPage: "Visit",
	/** Stays on the form, and shows the document. */
	VisitFormEditPage: "VisitFormEdit",
	SubmissionPreviewPage: "Preview",
} as const;
export type NextNavigationPage = (typeof NextNavigationPages)[keyof typeof NextNavigationPages];

const labels = {
	[ProgressStatus.COMPLETE]: messages.markCompleteButtonLabel,
	[ProgressStatus.INCOMPLETE]: messages.saveProgressButtonLabel,
	[ProgressStatus.NO_REQUIRED_QUESTIONS]: messages.saveButtonLabel,
};

interface JobFormEditSubmitButtonProps {
	save: (next: NextNavigationPage) => void;
	progressStatus: ProgressStatus;
	isSubmitting: boolean;
	recordDownloadCallback: () => void;
	/** Says that the phone has changes that the service lacks. */
	showOfflineDescription?: boolean;
	/** The form has unsaved changes. */
	isTyped?: boolean;
}

/** Saves a job form; users who deal with clients can also send it to them. */
export function JobFormEditSubmitButton({
	save,
	progressStatus,
	isSubmitting,
	recordDownloadCallback,
	showOfflineDescription = false,
	isTyped = false,
}: JobFormEditSubmitButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const isQueued = useAsyncJobFormSubmissionsSplit();
	const primary = {
		label: formatMessage(labels[progressStatus]),
		loading: isSubmitting,
		onPress: () => save(NextNavigationPages.VisitPage),
	};
	const type = progressStatus === ProgressStatus.INCOMPLETE ? "secondary" : "primary";
	return (
		<View style={styles.column}>
			{can("viewClients") ? (
				<ButtonGroup allowTapWhenOffline>
					<ButtonGroup.PrimaryAction {...primary} buttonType={type} />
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
				<Button {...primary} type={type} />
			)}
			{showOfflineDescription ? (
				<View style={styles.note}>
					<Text level="textSupporting" variation="subdued" align="center">
						{isQueued
							? formatMessage(
									isTyped ? messages.typedDescription : messages.onlineUnsyncedChangesDescription,
								)
							: formatMessage(messages.offlineUnsyncedChangesDescription, {
									CTALabel: primary.label,
								})}
					</Text>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	column: { gap: tokens["space-small"] },
	note: {
		padding: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
