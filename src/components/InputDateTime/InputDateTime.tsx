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
	/** A day of the calendar, held as the phone's midnight, or an instant on the account's clock. */
	variant: "date" | "time";
	value?: Date;
	/** Gets nothing when the field is cleared. A cancelled picker changes nothing. */
	onChange?: (value: Date | undefined) => void;
	placeholder?: string;
	/** Shown while there is no value. */
	emptyValueLabel?: string;
	clearable?: Clearable;
	disabled?: boolean;
	/** Days, as the value is. */
	minimumDate?: Date;
	maximumDate?: Date;
	error?: string;
}

interface BoundProps extends FieldProps {
	/** Its presence binds the field to the form around it, even when it is empty. */
	defaultValue: Date | string | null | undefined;
	name?: string;
	validations?: ValidationRules;
}

/** A day or a time, from the phone's picker. */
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
	const held = field.value as Date | string | null | undefined;
	return (
		<Field
			value={held ? new Date(held) : undefined}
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
	const toInstant = (day: Date | undefined) => day && toOutgoingDate(timeZoneName)(startOfDay(day));
	const change = (next: Date | undefined) => {
		if (next?.getTime() !== value?.getTime()) onChange?.(next);
	};
	const shared = { ...props, clearable, invalid: error };
	return variant === "time" ? (
		<InputTime
			{...shared}
			placeholder={placeholder ?? formatMessage(messages.timeLabel)}
			value={value}
			onChange={(picked) => change(picked ?? undefined)}
		/>
	) : (
		<InputDate
			{...shared}
			placeholder={placeholder ?? formatMessage(messages.dateLabel)}
			value={toInstant(value)}
			minDate={toInstant(minimumDate)}
			maxDate={toInstant(maximumDate)}
			onChange={(picked) =>
				change(picked ? startOfDay(toPresentableDate(timeZoneName)(picked)) : undefined)
			}
		/>
	);
}
