import {
	DEFAULT_RECURRENCE_OPTION,
	type DurationPeriod,
	doVisitsRepeat,
	type RecurrenceOptions,
} from "./options";
import { RecurringSelect } from "./RecurringSelect";
import { ScheduleDuration } from "./ScheduleDuration";

interface RecurringSchedulerProps {
	recurrenceOption?: RecurrenceOptions;
	handleRecurrenceOptionChange: (option: RecurrenceOptions) => void;
	/** The value is a string while the typed text isn't a number. */
	duration: { value: number | string; unit: DurationPeriod };
	handleDurationChange: (duration: {
		durationValue: number | string;
		durationUnit: DurationPeriod;
	}) => void;
	/** The first day of the visits; today by default. */
	startDate?: Date;
	/** The recurrence can't be changed. */
	disabled?: boolean;
	assistiveText?: string;
}

/** How visits repeat, and for how long. */
export function RecurringScheduler({
	recurrenceOption = DEFAULT_RECURRENCE_OPTION,
	handleRecurrenceOptionChange,
	duration: { value: durationValue, unit: durationUnit },
	handleDurationChange,
	startDate = new Date(),
	disabled,
	assistiveText,
}: RecurringSchedulerProps) {
	return (
		<>
			<RecurringSelect
				value={recurrenceOption}
				onChange={handleRecurrenceOptionChange}
				startDate={startDate}
				disabled={disabled}
				assistiveText={assistiveText}
			/>
			{doVisitsRepeat(recurrenceOption) ? (
				<ScheduleDuration
					durationValue={durationValue}
					durationUnit={durationUnit}
					onChangeValue={(value) => handleDurationChange({ durationValue: value, durationUnit })}
					onChangeUnit={(unit) => handleDurationChange({ durationValue, durationUnit: unit })}
				/>
			) : null}
		</>
	);
}
