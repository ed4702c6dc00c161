import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { useCurrentRoute } from "@/hooks/useCurrentRoute";
import { VISIT_SUBMISSION_EDIT_ROUTE } from "@/navigation/routes";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type { QueuedSubmission } from "@/providers/FormSubmissionQueue/types";
import { useGlobalBannerActions } from "@/providers/GlobalBanner";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

const BANNER_ID = "failedSubmissionsBanner";

/** Returns whether a submission's form is open. An open form shows its own errors. */
function useIsFormOpen() {
	const route = useCurrentRoute();
	const { formId, visit } = (route?.params ?? {}) as { formId?: string; visit?: { id: string } };
	return ({ request }: QueuedSubmission) =>
		route?.name === VISIT_SUBMISSION_EDIT_ROUTE &&
		request.formId === formId &&
		request.variables.visitId === visit?.id;
}

/**
 * Shows a banner above all screens about forms that weren't saved, while the phone is online and they can be retried.
 * Returns these forms and the function that retries them, for the list that a press on the banner opens.
 */
export function useFailedSubmissionsBanner(onPress: () => void) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const isFormOpen = useIsFormOpen();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	const { queuedSubmissions, retryFailedSubmissions } = useFormSubmissionQueue();
	const [retriedIds, setRetriedIds] = useState<readonly string[]>([]);
	const onPressRef = useLatest(onPress);

	const failedSubmissions = queuedSubmissions.filter(({ status }) => status === "failed");
	const runningRetries = queuedSubmissions.filter(
		({ id, status }) => retriedIds.includes(id) && status !== "failed",
	);
	const hiddenFailures = failedSubmissions.filter((submission) => !isFormOpen(submission));
	// The banner stays until the retry has ended.
	const affectedForms = hiddenFailures.length ? hiddenFailures : runningRetries;
	const count = isOnline ? affectedForms.length : 0;
	useEffect(() => {
		if (count === 0) return removeBannerData(BANNER_ID);
		addBannerData({
			id: BANNER_ID,
			severity: "error",
			category: "systemAlert",
			title: formatMessage(messages.failedSubmissionsTitle, { count }),
			content: formatMessage(messages.failedSubmissionsContent),
			dismissable: false,
			action: { label: formatMessage(messages.retry), onPress: () => onPressRef.current() },
		});
	}, [count, formatMessage, addBannerData, removeBannerData]);

	return {
		failedSubmissions,
		retryAll() {
			setRetriedIds(failedSubmissions.map(({ id }) => id));
			retryFailedSubmissions();
		},
	};
}
