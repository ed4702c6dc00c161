import { useIntl } from "react-intl";
import {
	calculateUpdatedScheduledInvoices,
	useUpdateProgressInvoicingSchedule,
} from "@/hooks/useProgressInvoicingSchedule";
import { showToast } from "@/tessaline";
import type { JobAfterLineItemsFragment } from "../utils/jobLineItems.generated";
import { WorkObjectEnum } from "../utils/vocabulary";
import { calculateJobScheduledInvoices } from "./jobSchedule";
import { messages } from "./messages";
import type { QuoteCreateLineItemsMutation } from "./quoteDocuments.generated";

type ChangedQuote = NonNullable<QuoteCreateLineItemsMutation["data"]["quote"]>;

/** As it comes from the service, or what stands under `data` in it. */
interface Answer {
	data?: unknown;
	quote?: unknown;
	job?: unknown;
}

/** After a change of its lines, the payment schedule of a quote or a job follows the new total. */
export function useLineItemProgressInvoicingScheduleUpdate({
	workObjectType,
}: {
	workObjectType: WorkObjectEnum;
}) {
	const { formatMessage } = useIntl();
	const { handleSubmit } = useUpdateProgressInvoicingSchedule();

	const handleOnCompleted = (answer: Answer | null | undefined): void => {
		const payload = (answer?.data ?? answer) as Answer | null | undefined;
		const quote = payload?.quote as ChangedQuote | null | undefined;
		const job = payload?.job as JobAfterLineItemsFragment | null | undefined;
		const isQuote = workObjectType === WorkObjectEnum.Quote;
		if (!isQuote && workObjectType !== WorkObjectEnum.Job) return;
		const changed = isQuote ? quote : job;
		const schedule = changed?.progressInvoicingSchedule;
		if (!changed || !schedule?.id) return;
		const scheduledInvoices = isQuote
			? calculateUpdatedScheduledInvoices({ data: { quote } })
			: job
				? calculateJobScheduledInvoices(job)
				: [];
		if (!scheduledInvoices.length) return;
		const { id, mode } = schedule;
		// The form closes meanwhile; the line itself is saved.
		handleSubmit({ id, mode, scheduledInvoices }).catch(() =>
			showToast({ message: formatMessage(messages.scheduleNotUpdated), bottomTabsVisible: true }),
		);
	};
	return { handleOnCompleted };
}
