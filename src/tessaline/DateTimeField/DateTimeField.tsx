import { useState } from "react";
import { Keyboard, View } from "react-native";
import { useTessalineContext } from "../context";
import { useFieldValue, useFormController, type ValidationRules } from "../fields";
import { InputPressable, type InputPressableProps } from "../InputPressable";
import { DateTimePicker } from "../platform/DateTimePicker";
import type { DateTimePickerProps } from "../platform/DateTimePicker.types";
import { buildThemedStyles } from "../theme";

type DateValue = Date | string | null;

type FieldOptions = Pick<
	InputPressableProps,
	| "placeholder"
	| "accessibilityLabel"
	| "clearable"
	| "disabled"
	| "invalid"
	| "error"
	| "prefix"
	| "showMiniLabel"
>;
type PickerOptions = Pick<
	DateTimePickerProps,
	"is24Hour" | "locale" | "minuteInterval" | "minimumDate" | "maximumDate" | "testID"
>;

interface DateTimeFieldProps extends FieldOptions {
	mode: "date" | "time";
	value?: DateValue;
	defaultValue?: DateValue;
	name?: string;
	validations?: ValidationRules;
	onChange?: (value?: Date | null) => void;
	/** Parses a stored string. */
	parse: (text: string) => Date;
	format: (value: Date) => string;
	emptyValueLabel?: string;
	/** The picker's initial value if the field is empty. */
	getStart: () => Date;
	/** Converts the picked instant to the stored value. Defaults to the instant itself. */
	toValue?: (picked: Date, current: Date | undefined) => Date;
	picker: PickerOptions;
}

const useStyles = buildThemedStyles(() => ({
	container: { width: "100%", justifyContent: "center" },
}));

/** A field that shows a date or a time and opens a picker. With a name it belongs to the form. */
export const DateTimeField = ({ name, ...props }: DateTimeFieldProps) =>
	name ? <FormDateTimeField {...props} name={name} /> : <PickerField {...props} />;

function FormDateTimeField({
	name,
	value,
	defaultValue,
	validations,
	invalid,
	onChange,
	...props
}: DateTimeFieldProps & { name: string }) {
	const { field, error } = useFormController({ name, value: value ?? defaultValue, validations });
	const fieldValue = useFieldValue<DateValue | undefined>(field, value);
	return (
		<PickerField
			{...props}
			value={fieldValue}
			invalid={invalid}
			error={invalid ? undefined : error}
			// React Hook Form doesn't accept undefined as a value.
			onChange={(date = null) => {
				field.onChange(date);
				field.onBlur();
				onChange?.(date);
			}}
			// The field keeps its exact value: converting a stored string to a date would count as a change.
			onCancel={(date = null) => {
				field.onBlur();
				onChange?.(date);
			}}
		/>
	);
}

function PickerField({
	mode,
	value,
	onChange,
	onCancel = onChange,
	parse,
	format,
	emptyValueLabel,
	getStart,
	toValue = (picked) => picked,
	clearable,
	picker,
	...fieldProps
}: DateTimeFieldProps & { onCancel?: DateTimeFieldProps["onChange"] }) {
	const styles = useStyles();
	const { timeZone } = useTessalineContext();
	const [focused, setFocused] = useState(false);

	const parsedDate = typeof value === "string" ? parse(value) : value;
	const date = parsedDate && !Number.isNaN(parsedDate.getTime()) ? parsedDate : undefined;
	const text = date ? format(date) : emptyValueLabel;

	return (
		<View style={styles.container}>
			<InputPressable
				{...fieldProps}
				value={text}
				focused={focused}
				clearable={date ? clearable : "never"}
				onPress={() => {
					Keyboard.dismiss();
					setFocused(true);
				}}
				onClear={() => onChange?.()}
			/>
			<DateTimePicker
				{...picker}
				mode={mode}
				isVisible={focused}
				date={date ?? getStart()}
				hasValue={date !== undefined}
				timeZone={timeZone}
				accessibilityLabel={fieldProps.accessibilityLabel ?? fieldProps.placeholder}
				onConfirm={(picked) => {
					setFocused(false);
					onChange?.(toValue(picked, date));
				}}
				onCancel={() => {
					setFocused(false);
					onCancel?.(date);
				}}
			/>
		</View>
	);
}
