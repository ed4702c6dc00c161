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

/** Whether the submission's form is open. An open form shows its own errors. */
function useIsInFront() {
	const route = useCurrentRoute();
	const { formId, visit } = (route?.params ?? {}) as { formId?: string; visit?: { id: string } };
	return ({ request }: QueuedSubmission) =>
		route?.name === VISIT_SUBMISSION_EDIT_ROUTE &&
		request.formId === formId &&
		request.variables.visitId === visit?.id;
}

/** Shows a banner above all screens about forms that weren't saved, while the phone is online and they can be retried. */
export function useFailedSubmissionsBanner(onPress: () => void) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const isInFront = useIsInFront();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	const { queuedSubmissions, retryFailedSubmissions } = useFormSubmissionQueue();
	const [retried, setRetried] = useState<readonly string[]>([]);
	const latestPress = useLatest(onPress);

	const failed = queuedSubmissions.filter(({ status }) => status === "failed");
	const running = queuedSubmissions.filter(
		({ id, status }) => retried.includes(id) && status !== "failed",
	);
	const told = failed.filter((one) => !isInFront(one)).length;
	// The banner stays until the retry has ended.
	const count = isOnline ? told || running.length : 0;
	useEffect(() => {
		if (count === 0) return removeBannerData(BANNER_ID);
		addBannerData({
			id: BANNER_ID,
			severity: "error",
			category: "systemAlert",
			title: formatMessage(messages.failedSubmissionsTitle, { count }),
			content: formatMessage(messages.failedSubmissionsContent),
			dismissable: false,
			action: { label: formatMessage(messages.retry), onPress: () => latestPress.current() },
		});
	}, [count, formatMessage, addBannerData, removeBannerData]);

	return {
		failed,
		retryAll() {
			setRetried(failed.map(({ id }) => id));
			retryFailedSubmissions();
		},
	};
}
