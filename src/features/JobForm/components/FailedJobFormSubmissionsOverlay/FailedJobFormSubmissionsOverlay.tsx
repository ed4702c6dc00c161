import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { LayoutAnimation, View } from "react-native";
import { open, VISIT_SUBMISSION_EDIT_ROUTE } from "@/navigation/routes";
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
import { askForConfirmation } from "@/utils/confirmationAlert";
import { FailedJobFormSubmissionCard } from "./FailedJobFormSubmissionCard";
import { messages } from "./messages";
import { useRetryTracking } from "./useRetryTracking";

interface FailedJobFormSubmissionsOverlayProps {
	/** The failed forms at the time when the overlay opened. */
	failedSubmissions: readonly QueuedSubmission[];
	onRetry: () => void;
	onClose: () => void;
}

/** Animates the cards when one of them disappears. */
function useAnimateShrinking(cardCount: number): void {
	const previousCountRef = useRef(cardCount);
	// In a layout effect: the animation must be configured before the shorter list is laid out.
	useLayoutEffect(() => {
		if (cardCount < previousCountRef.current)
			LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		previousCountRef.current = cardCount;
	}, [cardCount]);
}

/** Lists the forms that weren't saved, retries all of them, and opens each. */
export default function FailedJobFormSubmissionsOverlay({
	failedSubmissions: initialSubmissions,
	onRetry,
	onClose,
}: FailedJobFormSubmissionsOverlayProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { cancelSubmission } = useFormSubmissionQueue();
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const [failedSubmissions, setFailedSubmissions] = useState(initialSubmissions);
	const {
		unsentSubmissions,
		isRetryInitiated,
		initiateRetry,
		isRetrying,
		failedCount,
		successCount,
	} = useRetryTracking(failedSubmissions);
	const areAllSent = unsentSubmissions.length === 0;
	useEffect(() => overlayRef.current?.open(), []);
	useAnimateShrinking(unsentSubmissions.length);

	const closeOverlay = () => overlayRef.current?.close();

	function discard({ id }: QueuedSubmission): void {
		setFailedSubmissions((submissions) => submissions.filter((submission) => submission.id !== id));
		cancelSubmission(id);
		if (failedSubmissions.length === 1) closeOverlay();
	}

	async function askAndDiscard(submission: QueuedSubmission): Promise<void> {
		const isConfirmed = await askForConfirmation({
			title: formatMessage(messages.discardTitle),
			description: formatMessage(messages.discardDetail),
			cancel: formatMessage(messages.cancel),
			confirm: formatMessage(messages.discard),
			isDestructive: true,
		});
		if (isConfirmed) discard(submission);
	}

	function openForm({ request }: QueuedSubmission): void {
		closeOverlay();
		open(VISIT_SUBMISSION_EDIT_ROUTE, {
			formId: request.formId,
			visit: request.metadata.visit,
		});
	}

	function retry(): void {
		initiateRetry();
		onRetry();
	}

	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.title)}
			showDismiss
			adjustToContentHeight
			onClose={onClose}
		>
			{areAllSent ? (
				<Banner type="success">{formatMessage(messages.allFormsSyncedSuccessfully)}</Banner>
			) : (
				<View style={styles.description}>
					<Text>{formatMessage(messages.description)}</Text>
				</View>
			)}
			{successCount > 0 && !areAllSent ? (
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
				{areAllSent ? null : (
					<View style={styles.cards}>
						{unsentSubmissions.map((submission) => (
							<FailedJobFormSubmissionCard
								key={submission.id}
								submission={submission}
								retryFailed={isRetryInitiated && !isRetrying}
								onDiscard={() => void askAndDiscard(submission)}
								onPress={() => openForm(submission)}
							/>
						))}
					</View>
				)}
				<Button
					label={formatMessage(areAllSent ? messages.done : messages.retry)}
					loading={isRetrying}
					onPress={areAllSent ? closeOverlay : retry}
				/>
			</Content>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	description: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-small"] },
	cards: { gap: tokens["space-small"] },
}));
