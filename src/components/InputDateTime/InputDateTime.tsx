import { startOfDay } from "date-fns";
import { useIntl } from "react-intl";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import {
	type Clearable,
	InputDate,
	InputTime,
	useFormController,
	type ValidationRules,
} from "@/tessaline";
import { toOutgoingDate, toPresentableDate } from "@/utils/format";
import { messages } from "./messages";

interface FieldProps {
	/** "date": a calendar day (midnight on the phone). "time": an instant in the account's time zone. */
	variant: "date" | "time";
	value?: Date;
	/** Called with undefined when the field is cleared, but not when the picker is cancelled. */
	onChange?: (value: Date | undefined) => void;
	placeholder?: string;
	/** Shown while there is no value. */
	emptyValueLabel?: string;
	clearable?: Clearable;
	disabled?: boolean;
	/** Calendar days, like `value`. */
	minimumDate?: Date;
	maximumDate?: Date;
	error?: string;
}

interface BoundProps extends FieldProps {
	/** If this prop is passed, even as undefined, the field is bound to the surrounding form. */
	defaultValue: Date | string | null | undefined;
	name?: string;
	validations?: ValidationRules;
}

/** A date or a time, selected in the phone's picker. */
export const InputDateTime = (props: FieldProps | BoundProps) =>
	"defaultValue" in props ? <BoundField {...props} /> : <Field {...props} />;

function BoundField({
	defaultValue,
	name = "datetime",
	validations,
	onChange,
	...props
}: BoundProps) {
	const { field, error } = useFormController({ name, value: defaultValue, validations });
	const formValue = field.value as Date | string | null | undefined;
	return (
		<Field
			value={formValue ? new Date(formValue) : undefined}
			error={error?.message}
			{...props}
			onChange={(value) => {
				field.onChange(value ?? null);
				field.onBlur();
				onChange?.(value);
			}}
		/>
	);
}

function Field({
	variant,
	value,
	onChange,
	placeholder,
	clearable = "never",
	minimumDate,
	maximumDate,
	error,
	...props
}: FieldProps) {
	const { formatMessage } = useIntl();
	const { timeZoneName } = useAccountDateInfo();
	/** Ignores a cancelled picker, which reports the previous value. */
	const reportChange = (selectedValue: Date | undefined) => {
		if (selectedValue?.getTime() !== value?.getTime()) onChange?.(selectedValue);
	};
	const sharedProps = { ...props, clearable, invalid: error };
	if (variant === "time") {
		return (
			<InputTime
				{...sharedProps}
				placeholder={placeholder ?? formatMessage(messages.timeLabel)}
				value={value}
				onChange={(time) => reportChange(time ?? undefined)}
			/>
		);
	}

	// The design system's field expects an instant in the account's time zone, and returns one.
	const toInstant = (day: Date | undefined) => day && toOutgoingDate(timeZoneName)(startOfDay(day));
	const toDay = (instant: Date) => startOfDay(toPresentableDate(timeZoneName)(instant));
	return (
		<InputDate
			{...sharedProps}
			placeholder={placeholder ?? formatMessage(messages.dateLabel)}
			value={toInstant(value)}
			minDate={toInstant(minimumDate)}
			maxDate={toInstant(maximumDate)}
			onChange={(instant) => reportChange(instant ? toDay(instant) : undefined)}
		/>
	);
}
