import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { isRefusal } from "@/graphql/submit";
import {
	type calculateUpdatedScheduledInvoices,
	fetchQuoteSchedule,
	useRecalculateInstalments,
} from "@/hooks/useProgressInvoicingSchedule";
import type { FormSubmitError } from "@/tessaline";
import { messages } from "./messages";

type QuoteChangeResult = Parameters<typeof calculateUpdatedScheduledInvoices>[0] & {
	data?: { quote?: { id: string } | null } | null;
};

/**
 * Returns a function that saves a change of the total, and then updates the instalments. The save itself doesn't wait
 * for that. If the update fails, the quote's banner shows it.
 */
export function useSaveAndUpdateSchedule() {
	const { formatMessage } = useIntl();
	const onError = useLocalErrorUpdaterContext();
	const recalculateInstalments = useRecalculateInstalments();

	function showUpdateError(error: FormSubmitError): void {
		const reason = isRefusal(error) && Object.values(error.userErrors)[0];
		onError({ message: reason || formatMessage(messages.scheduleNotUpdated) });
	}

	function updateProgressInvoicingSchedule(result: QuoteChangeResult | undefined): void {
		const quote = result?.data?.quote;
		const schedule = quote?.progressInvoicingSchedule;
		if (!schedule) return;
		recalculateInstalments(schedule.id, (apollo) => fetchQuoteSchedule(apollo, quote.id)).catch(
			showUpdateError,
		);
	}

	return async <Result extends QuoteChangeResult>(save: () => Promise<Result>): Promise<Result> => {
		const result = await save();
		updateProgressInvoicingSchedule(result);
		return result;
	};
}
