import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import {
	calculateUpdatedScheduledInvoices,
	useUpdateProgressInvoicingSchedule,
} from "@/hooks/useProgressInvoicingSchedule";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { messages } from "./messages";

type Changed = Parameters<typeof calculateUpdatedScheduledInvoices>[0];

/**
 * After a change of the total the instalments follow it. Nobody waits for that: the change itself is saved,
 * and the quote's screen says what became of the rest.
 */
export function useRescaledSchedule() {
	const { formatMessage } = useIntl();
	const onError = useLocalErrorUpdaterContext();
	const { handleSubmit } = useUpdateProgressInvoicingSchedule();

	function updateProgressInvoicingSchedule(result: Changed | undefined): void {
		const schedule = result?.data?.quote?.progressInvoicingSchedule;
		const scheduledInvoices = result ? calculateUpdatedScheduledInvoices(result) : [];
		if (!schedule || !scheduledInvoices.length) return;
		const { id, mode } = schedule;
		handleSubmit({ id, mode, scheduledInvoices }).catch((error: FormSubmitError) => {
			const reason =
				error.errorType === FormSubmitErrorType.UserError && Object.values(error.userErrors)[0];
			onError({ message: reason || formatMessage(messages.scheduleNotUpdated) });
		});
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
