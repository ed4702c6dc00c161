import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import {
	doVisitsRepeat,
	RecurrenceOptions,
	RecurringScheduler,
} from "@/components/RecurringScheduler";
import { alerts } from "@/platform/alerts";
import { type JobCreateFormState, useWatchJob } from "../../formState";
import { messages } from "../../messages";

interface RecurringSchedulerControllerProps {
	assistiveText?: string;
	disableRecurringSelect?: boolean;
	/** The quote is to be paid in parts, which a repeating job can't be. */
	hasPaymentSchedule?: boolean;
}

/** How the visits repeat from the job's only day on. */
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
	const change = (option: RecurrenceOptions) => {
		setValue("recurrenceOption", option, { shouldDirty: true });
		if (option === RecurrenceOptions.AsNeeded) setValue("time", {}, { shouldDirty: true });
		const beginsToRepeat = doVisitsRepeat(option) && !doVisitsRepeat(recurrenceOption);
		if (!hasPaymentSchedule || !beginsToRepeat) return;
		const backToOnce = () => setValue("recurrenceOption", RecurrenceOptions.DoesNotRepeat);
		alerts.alert(
			formatMessage(messages.removePaymentSchedulePromptTitle),
			formatMessage(messages.removePaymentSchedulePromptDescription),
			[
				{
					text: formatMessage(messages.removePaymentSchedulePromptCancel),
					style: "cancel",
					onPress: backToOnce,
				},
				{ text: formatMessage(messages.removePaymentSchedulePromptConfirm) },
			],
		);
	};
	return (
		<RecurringScheduler
			startDate={startDates[0]}
			recurrenceOption={recurrenceOption}
			duration={{ value: durationValue, unit: durationUnit }}
			disabled={disableRecurringSelect}
			assistiveText={assistiveText}
			handleRecurrenceOptionChange={change}
			handleDurationChange={(duration) => {
				setValue("durationUnit", duration.durationUnit, { shouldDirty: true });
				setValue("durationValue", duration.durationValue, { shouldDirty: true });
			}}
		/>
	);
}
