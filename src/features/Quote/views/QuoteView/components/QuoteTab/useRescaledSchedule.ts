import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import {
	type calculateUpdatedScheduledInvoices,
	fetchQuoteSchedule,
	useRecalculateInstalments,
} from "@/hooks/useProgressInvoicingSchedule";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { messages } from "./messages";

type Changed = Parameters<typeof calculateUpdatedScheduledInvoices>[0] & {
	data?: { quote?: { id: string } | null } | null;
};

/**
 * Updates the instalments after a change of the total. The change itself doesn't wait for that. If the update fails,
 * the quote's banner shows it.
 */
export function useRescaledSchedule() {
	const { formatMessage } = useIntl();
	const onError = useLocalErrorUpdaterContext();
	const follow = useRecalculateInstalments();

	function updateProgressInvoicingSchedule(result: Changed | undefined): void {
		const quote = result?.data?.quote;
		const schedule = quote?.progressInvoicingSchedule;
		if (!schedule) return;
		follow(schedule.id, (apollo) => fetchQuoteSchedule(apollo, quote.id)).catch(
			(error: FormSubmitError) => {
				const reason =
					error.errorType === FormSubmitErrorType.UserError && Object.values(error.userErrors)[0];
				onError({ message: reason || formatMessage(messages.scheduleNotUpdated) });
			},
		);
	}

	/** Wraps a change, so that the update follows it. */
	return <Values extends unknown[], Result extends Changed>(
		change: (...values: Values) => Promise<Result>,
	) =>
		async (...values: Values): Promise<Result> => {
			const result = await change(...values);
			updateProgressInvoicingSchedule(result);
			return result;
		};
}
