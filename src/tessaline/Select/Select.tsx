import { useState } from "react";
import { View } from "react-native";
import { useFieldValue, useFormController } from "../fields";
import { Icon } from "../Icon";
import { InputFieldWrapper, useCommonInputStyles } from "../InputFieldWrapper";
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
	const common = useCommonInputStyles();
	const styles = useStyles();
	const [focused, setFocused] = useState(false);

	const { field, error } = useFormController({ name, value: value ?? defaultValue, validations });
	const current = useFieldValue<string | undefined>(field, value);
	const options = getOptions(children, current, placeholder, t("Select.emptyValue"));
	const shown =
		options.find(({ isActive }) => isActive)?.label || placeholder || t("Select.emptyValue");

	const inError = invalid || error !== undefined;
	const labelColor = inError ? "error" : disabled ? "disabled" : "subdued";
	const valueColor = disabled ? "disabled" : "base";

	const pick = (picked: string) => {
		onChange?.(picked);
		field.onBlur();
		field.onChange(picked);
	};
	return (
		<InputFieldWrapper
			error={error}
			invalid={inError}
			hasValue={Boolean(current)}
			focused={focused}
			disabled={disabled}
			assistiveText={assistiveText}
			styleOverride={{ container: styles.frame }}
		>
			<OptionPicker
				options={options}
				disabled={disabled}
				invalid={inError}
				onChange={pick}
				onFocusChange={setFocused}
				label={[accessibilityLabel, assistiveText].filter(Boolean).join(", ")}
				valueText={shown}
				hint={t("Select.a11yHint")}
				testID={testID ? `TSL-${testID}-Select` : "TSL-Select"}
			>
				<View style={[common.container, styles.face]}>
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
								{shown}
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
