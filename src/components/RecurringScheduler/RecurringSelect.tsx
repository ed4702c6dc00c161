import { useIntl } from "react-intl";
import { Option, Select } from "@/tessaline";
import { messages } from "./messages";
import { DEFAULT_RECURRENCE_OPTION, type RecurrenceOptions } from "./options";
import { type RecurrencePeriods, useRecurrencePeriods } from "./useRecurrencePeriods";

interface RecurringSelectProps {
	value?: RecurrenceOptions;
	onChange: (option: RecurrenceOptions) => void;
	/** The day that the options refer to. */
	startDate: Date;
	disabled?: boolean;
	assistiveText?: string;
	/** Replaces the options for jobs. */
	recurrencePeriodOverrides?: RecurrencePeriods;
}

/** How something repeats. Bound to the field `recurrenceOption` of the surrounding form. */
export function RecurringSelect({
	value,
	onChange,
	startDate,
	disabled,
	assistiveText,
	recurrencePeriodOverrides,
}: RecurringSelectProps) {
	const { formatMessage } = useIntl();
	const periods = useRecurrencePeriods(startDate, recurrencePeriodOverrides);
	return (
		<Select
			name="recurrenceOption"
			label={formatMessage(messages.repeating)}
			accessibilityLabel={formatMessage(messages.repeatingA11yLabel)}
			defaultValue={DEFAULT_RECURRENCE_OPTION}
			value={value}
			disabled={disabled}
			assistiveText={assistiveText}
			testID="RecurringScheduler"
			onChange={(option) => onChange(option as RecurrenceOptions)}
		>
			{Object.values(periods).map(({ label, value: option }) => (
				<Option key={option} value={option}>
					{label}
				</Option>
			))}
		</Select>
	);
}
