import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import {
	type calculateUpdatedScheduledInvoices,
	quoteScheduleNow,
	useScheduleFollows,
} from "@/hooks/useProgressInvoicingSchedule";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { messages } from "./messages";

type Changed = Parameters<typeof calculateUpdatedScheduledInvoices>[0] & {
	data?: { quote?: { id: string } | null } | null;
};

/**
 * After a change of the total the instalments follow it. Nobody waits for that: the change itself is saved,
 * and the quote's screen says what became of the rest.
 */
export function useRescaledSchedule() {
	const { formatMessage } = useIntl();
	const onError = useLocalErrorUpdaterContext();
	const follow = useScheduleFollows();

	function updateProgressInvoicingSchedule(result: Changed | undefined): void {
		const quote = result?.data?.quote;
		const schedule = quote?.progressInvoicingSchedule;
		if (!schedule) return;
		follow(schedule.id, (apollo) => quoteScheduleNow(apollo, quote.id)).catch(
			(error: FormSubmitError) => {
				const reason =
					error.errorType === FormSubmitErrorType.UserError && Object.values(error.userErrors)[0];
				onError({ message: reason || formatMessage(messages.scheduleNotUpdated) });
			},
		);
	}

	/** The same change, followed by its schedule. */
	return <Values extends unknown[], Result extends Changed>(
		change: (...values: Values) => Promise<Result>,
	) =>
		async (...values: Values): Promise<Result> => {
			const result = await change(...values);
			updateProgressInvoicingSchedule(result);
			return result;
		};
}
