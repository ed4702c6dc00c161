import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import {
	doVisitsRepeat,
	RecurrenceOptions,
	RecurringScheduler,
} from "@/components/RecurringScheduler";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { type JobCreateFormState, useWatchJob } from "../../formState";
import { messages } from "../../messages";

interface RecurringSchedulerControllerProps {
	assistiveText?: string;
	disableRecurringSelect?: boolean;
	/** The job's quote is paid in instalments, which a recurring job can't be. */
	hasPaymentSchedule?: boolean;
}

/** Chooses how the visits recur after the job's first day. */
export function RecurringSchedulerController({
	assistiveText,
	disableRecurringSelect,
	hasPaymentSchedule = false,
}: RecurringSchedulerControllerProps) {
	const { formatMessage } = useIntl();
	const { setValue } = useFormContext<JobCreateFormState>();
	const [startDates, recurrenceOption, durationValue, durationUnit] = useWatchJob({
		name: ["startDates", "recurrenceOption", "durationValue", "durationUnit"],
	});
	const confirmPaymentScheduleRemoval = () =>
		askForConfirmation({
			title: formatMessage(messages.removePaymentSchedulePromptTitle),
			description: formatMessage(messages.removePaymentSchedulePromptDescription),
			cancel: formatMessage(messages.removePaymentSchedulePromptCancel),
			confirm: formatMessage(messages.removePaymentSchedulePromptConfirm),
		});
	const changeRecurrence = async (option: RecurrenceOptions) => {
		setValue("recurrenceOption", option, { shouldDirty: true });
		const beginsToRepeat = doVisitsRepeat(option) && !doVisitsRepeat(recurrenceOption);
		if (!hasPaymentSchedule || !beginsToRepeat) return;
		const isConfirmed = await confirmPaymentScheduleRemoval();
		if (!isConfirmed) setValue("recurrenceOption", RecurrenceOptions.DoesNotRepeat);
	};
	return (
		<RecurringScheduler
			startDate={startDates[0]}
			recurrenceOption={recurrenceOption}
			duration={{ value: durationValue, unit: durationUnit }}
			disabled={disableRecurringSelect}
			assistiveText={assistiveText}
			handleRecurrenceOptionChange={changeRecurrence}
			handleDurationChange={(duration) => {
				setValue("durationUnit", duration.durationUnit, { shouldDirty: true });
				setValue("durationValue", duration.durationValue, { shouldDirty: true });
			}}
		/>
	);
}
