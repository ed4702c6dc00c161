import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { LayoutAnimation, View } from "react-native";
import { open, VISIT_SUBMISSION_EDIT_ROUTE } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { type QueuedSubmission, useFormSubmissionQueue } from "@/providers/FormSubmissionQueue";
import {
	Banner,
	Button,
	buildThemedStyles,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { FailedJobFormSubmissionCard } from "./FailedJobFormSubmissionCard";
import { messages } from "./messages";

interface FailedJobFormSubmissionsOverlayProps {
	/** The failed forms at the time when the overlay opened. */
	failedSubmissions: readonly QueuedSubmission[];
	onRetry: () => void;
	onClose: () => void;
}

/** The state of each form's retry. */
function useRetryTracking(failedSubmissions: readonly QueuedSubmission[]) {
	const { queuedSubmissions } = useFormSubmissionQueue();
	const [isRetried, setIsRetried] = useState(false);
	const stateOf = ({ id }: QueuedSubmission) =>
		queuedSubmissions.find((one) => one.id === id)?.status;
	const listed = failedSubmissions.filter((one) => stateOf(one) !== undefined);
	const failedCount = listed.filter((one) => stateOf(one) === "failed").length;
	return {
		/** Forms that were sent are no longer queued. */
		listed,
		isRetried,
		initiateRetry: () => setIsRetried(true),
		isRetrying: isRetried && listed.length > failedCount,
		failedCount: isRetried ? failedCount : 0,
		successCount: isRetried ? failedSubmissions.length - listed.length : 0,
	};
}

/** Lists the forms that weren't saved, retries all of them, and opens each. */
export default function FailedJobFormSubmissionsOverlay({
	failedSubmissions: first,
	onRetry,
	onClose,
}: FailedJobFormSubmissionsOverlayProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { cancelSubmission } = useFormSubmissionQueue();
	const overlay = useRef<ContentOverlayHandle>(null);
	const [failedSubmissions, setFailedSubmissions] = useState(first);
	const retry = useRetryTracking(failedSubmissions);
	const { listed, successCount, failedCount } = retry;
	const isDone = listed.length === 0;
	useEffect(() => overlay.current?.open(), []);
	// The animation must be configured before the shorter list is laid out.
	const listedBefore = useRef(listed.length);
	useLayoutEffect(() => {
		if (listed.length < listedBefore.current)
			LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		listedBefore.current = listed.length;
	}, [listed.length]);

	const close = () => overlay.current?.close();
	const askToDiscard = ({ id }: QueuedSubmission) =>
		alerts.alert(formatMessage(messages.discardTitle), formatMessage(messages.discardDetail), [
			{ text: formatMessage(messages.cancel), style: "cancel" },
			{
				text: formatMessage(messages.discard),
				style: "destructive",
				onPress: () => {
					setFailedSubmissions((all) => all.filter((one) => one.id !== id));
					cancelSubmission(id);
					if (failedSubmissions.length === 1) close();
				},
			},
		]);
	return (
		<ContentOverlay
			ref={overlay}
			title={formatMessage(messages.title)}
			showDismiss
			adjustToContentHeight
			onClose={onClose}
		>
			{isDone ? null : (
				<View style={styles.description}>
					<Text>{formatMessage(messages.description)}</Text>
				</View>
			)}
			{isDone ? (
				<Banner type="success">{formatMessage(messages.allFormsSyncedSuccessfully)}</Banner>
			) : null}
			{successCount > 0 && !isDone ? (
				<Banner type="success">
					{formatMessage(messages.formsSyncedSuccessfully, {
						count: successCount,
						total: failedSubmissions.length,
					})}
				</Banner>
			) : null}
			{failedCount > 0 ? (
				<Banner type="error">
					{formatMessage(messages.formsSyncedFailed, { number: failedCount })}
				</Banner>
			) : null}
			<Content childSpacing="base">
				{isDone ? null : (
					<View style={styles.cards}>
						{listed.map((submission) => (
							<FailedJobFormSubmissionCard
								key={submission.id}
								submission={submission}
								retryFailed={retry.isRetried && !retry.isRetrying}
								onDiscard={() => askToDiscard(submission)}
								onPress={() => {
									close();
									const { formId, metadata } = submission.request;
									open(VISIT_SUBMISSION_EDIT_ROUTE, { formId, visit: metadata.visit });
								}}
							/>
						))}
					</View>
				)}
				<Button
					label={formatMessage(isDone ? messages.done : messages.retry)}
					loading={retry.isRetrying}
					onPress={() => {
						if (isDone) return close();
						retry.initiateRetry();
						onRetry();
					}}
				/>
			</Content>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	description: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-small"] },
	cards: { gap: tokens["space-small"] },
}));
