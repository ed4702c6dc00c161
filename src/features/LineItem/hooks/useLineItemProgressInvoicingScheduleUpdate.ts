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

interface ChangedWorkObject {
	id: string;
	progressInvoicingSchedule?: { id?: string } | null;
	/** Of a quote, if the user may see them. */
	jobs?: { nodes: readonly { id: string; jobNumber: number }[] };
}
/** The service's response, or the part of it under `data`. */
interface LineItemsChange {
	data?: unknown;
	quote?: unknown;
	job?: unknown;
}

const fetchScheduleByType = {
	[WorkObjectEnum.Quote]: fetchQuoteSchedule,
	[WorkObjectEnum.Job]: fetchJobSchedule,
};

/**
 * Updates the payment schedule of a quote or a job after a change of its line items. The user is told of a job that was
 * made from the quote, since its line items stay as they are.
 */
export function useLineItemProgressInvoicingScheduleUpdate({
	workObjectType,
}: {
	workObjectType: WorkObjectEnum;
}) {
	const { formatMessage } = useIntl();
	const recalculateInstalments = useRecalculateInstalments();
	const alertAboutJob = useAlertAboutJob();

	const handleOnCompleted = (change: LineItemsChange | null | undefined): void => {
		if (workObjectType !== WorkObjectEnum.Quote && workObjectType !== WorkObjectEnum.Job) return;
		const payload = (change?.data ?? change) as LineItemsChange | null | undefined;
		const workObject = payload?.[workObjectType] as ChangedWorkObject | null | undefined;
		if (workObjectType === WorkObjectEnum.Quote) alertAboutJob(workObject?.jobs?.nodes);
		const scheduleId = workObject?.progressInvoicingSchedule?.id;
		if (!scheduleId) return;
		recalculateInstalments(scheduleId, (apollo) =>
			fetchScheduleByType[workObjectType](apollo, workObject.id),
		).catch(() =>
			// The form has closed, since the line item itself is saved.
			showToast({ message: formatMessage(messages.scheduleNotUpdated), bottomTabsVisible: true }),
		);
	};
	return { handleOnCompleted };
}
