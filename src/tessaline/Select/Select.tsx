import { useState } from "react";
import { View } from "react-native";
import { useFieldValue, useFormController } from "../fields";
import { Icon } from "../Icon";
import { getLabelColor, InputFieldWrapper, useCommonInputStyles } from "../InputFieldWrapper";
import { useTessalineI18n } from "../i18n";
import { OptionPicker } from "../platform/OptionPicker";
import { Text } from "../Text";
import { getOptions } from "./getOptions";
import { useStyles } from "./styles";
import type { SelectProps } from "./types";

/** A field for selecting one option in the phone's own picker. */
export function Select({
	children,
	value,
	defaultValue,
	onChange,
	name,
	validations,
	placeholder,
	label,
	assistiveText,
	disabled = false,
	invalid = false,
	accessibilityLabel = label,
	testID,
}: SelectProps) {
	const { t } = useTessalineI18n();
	const commonStyles = useCommonInputStyles();
	const styles = useStyles();
	const [focused, setFocused] = useState(false);

	const { field, error } = useFormController({ name, value: value ?? defaultValue, validations });
	const selectedValue = useFieldValue<string | undefined>(field, value);
	const options = getOptions(children, selectedValue, {
		placeholder,
		emptyLabel: t("Select.emptyValue"),
	});
	const displayedLabel =
		options.find(({ isActive }) => isActive)?.label || placeholder || t("Select.emptyValue");

	const hasError = invalid || error !== undefined;
	const labelColor = getLabelColor(hasError, disabled);
	const valueColor = disabled ? "disabled" : "base";

	const selectOption = (pickedValue: string) => {
		onChange?.(pickedValue);
		field.onBlur();
		field.onChange(pickedValue);
	};
	return (
		<InputFieldWrapper
			error={error}
			invalid={hasError}
			hasValue={Boolean(selectedValue)}
			focused={focused}
			disabled={disabled}
			assistiveText={assistiveText}
			styleOverride={{ container: styles.frame }}
		>
			<OptionPicker
				options={options}
				disabled={disabled}
				invalid={hasError}
				onChange={selectOption}
				onFocusChange={setFocused}
				label={[accessibilityLabel, assistiveText].filter(Boolean).join(", ")}
				valueText={displayedLabel}
				hint={t("Select.a11yHint")}
				testID={testID ? `TSL-${testID}-Select` : "TSL-Select"}
			>
				<View style={[commonStyles.container, styles.content]}>
					{label ? (
						<Text
							level="textSupporting"
							variation={labelColor}
							hideFromScreenReader
							selectable={false}
						>
							{label}
						</Text>
					) : null}
					<View style={styles.row}>
						<View style={styles.value}>
							<Text variation={valueColor} hideFromScreenReader selectable={false}>
								{displayedLabel}
							</Text>
						</View>
					</View>
					<View style={styles.arrow}>
						<Icon name="arrowDown" color={disabled ? "disabled" : undefined} />
					</View>
				</View>
			</OptionPicker>
		</InputFieldWrapper>
	);
}
