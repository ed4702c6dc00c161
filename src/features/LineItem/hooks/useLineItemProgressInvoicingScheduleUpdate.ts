import { useIntl } from "react-intl";
import {
	fetchQuoteSchedule,
	useRecalculateInstalments,
} from "@/hooks/useProgressInvoicingSchedule";
import { useAlertAboutJob } from "@/modules/MadeFrom";
import { showToast } from "@/tessaline";
import { WorkObjectEnum } from "../utils/vocabulary";
import { fetchJobSchedule } from "./jobSchedule";
import { messages } from "./messages";

interface Changed {
	id: string;
	progressInvoicingSchedule?: { id?: string } | null;
	/** Of a quote, if the user may see them. */
	jobs?: { nodes: readonly { id: string; jobNumber: number }[] };
}
/** The service's answer, or the part of it under `data`. */
interface Answer {
	data?: unknown;
	quote?: unknown;
	job?: unknown;
}

const schedules = {
	[WorkObjectEnum.Quote]: fetchQuoteSchedule,
	[WorkObjectEnum.Job]: fetchJobSchedule,
};

/**
 * After a change of its lines, the payment schedule of a quote or a job follows the new total. The user is told of a job
 * that was made from the quote, which doesn't follow.
 */
export function useLineItemProgressInvoicingScheduleUpdate({
	workObjectType,
}: {
	workObjectType: WorkObjectEnum;
}) {
	const { formatMessage } = useIntl();
	const follow = useRecalculateInstalments();
	const alertAboutJob = useAlertAboutJob();

	const handleOnCompleted = (answer: Answer | null | undefined): void => {
		if (workObjectType !== WorkObjectEnum.Quote && workObjectType !== WorkObjectEnum.Job) return;
		const payload = (answer?.data ?? answer) as Answer | null | undefined;
		const changed = payload?.[workObjectType] as Changed | null | undefined;
		if (workObjectType === WorkObjectEnum.Quote) alertAboutJob(changed?.jobs?.nodes);
		const scheduleId = changed?.progressInvoicingSchedule?.id;
		if (!scheduleId) return;
		// The form closes meanwhile; the line itself is saved.
		follow(scheduleId, (apollo) => schedules[workObjectType](apollo, changed.id)).catch(() =>
			showToast({ message: formatMessage(messages.scheduleNotUpdated), bottomTabsVisible: true }),
		);
	};
	return { handleOnCompleted };
}
