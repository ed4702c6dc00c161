import { Fragment } from "react";
import { View } from "react-native";
import {
	buildThemedStyles,
	Divider,
	ErrorMessageWrapper,
	Icon,
	type IconName,
	InlineLabel,
	PressableRow,
	Text,
	useFormController,
	type ValidationRules,
} from "@/tessaline";

interface RadioOption<Value = unknown> {
	value: Value;
	label: string;
	icon?: IconName;
	assistiveText?: string;
	/** A tag beside the label. */
	inlineLabelText?: string;
	disabled?: boolean;
}

interface RadioButtonGroupProps<Value> {
	options: readonly RadioOption<Value>[];
	value: Value | undefined;
	onChange: (value: Value) => void;
	enableDivider?: boolean;
	size?: "base" | "small";
}

/** Several options, of which one can be selected. */
export function RadioButtonGroup<Value>({
	options,
	value,
	onChange,
	enableDivider = false,
	size = "base",
}: RadioButtonGroupProps<Value>) {
	return (
		<View accessibilityRole="radiogroup">
			{options.map((option) => (
				<Fragment key={String(option.value)}>
					<RadioButton
						{...option}
						size={size}
						isActive={option.value === value}
						onPress={() => onChange(option.value)}
					/>
					{enableDivider ? <Divider /> : null}
				</Fragment>
			))}
		</View>
	);
}

interface RadioButtonProps extends Omit<RadioOption, "value"> {
	isActive: boolean;
	size: "base" | "small";
	onPress: () => void;
}

function RadioButton({
	label,
	icon,
	assistiveText,
	inlineLabelText,
	disabled,
	isActive,
	size,
	onPress,
}: RadioButtonProps) {
	const styles = useStyles();
	const variation = disabled ? "disabled" : undefined;
	return (
		<PressableRow
			accessibilityRole="radio"
			accessibilityLabel={[label, inlineLabelText, assistiveText].filter(Boolean).join(", ")}
			accessibilityState={{ checked: isActive, disabled }}
			disabled={disabled}
			onPress={() => {
				if (!isActive) onPress();
			}}
			style={[styles.row, size === "small" && styles.small]}
		>
			{icon ? <Icon name={icon} color={variation} /> : null}
			<View style={styles.words}>
				<View style={styles.label}>
					<View style={styles.shrink}>
						<Text variation={variation}>{label}</Text>
					</View>
					{inlineLabelText ? (
						<InlineLabel size="small" transform="none">
							{inlineLabelText}
						</InlineLabel>
					) : null}
				</View>
				{assistiveText ? (
					<Text level="textSupporting" variation={variation ?? "subdued"}>
						{assistiveText}
					</Text>
				) : null}
			</View>
			<View style={[styles.ring, disabled && styles.disabled]}>
				{isActive ? <View style={[styles.dot, disabled && styles.disabledDot]} /> : null}
			</View>
		</PressableRow>
	);
}

interface FormRadioButtonGroupProps
	extends Omit<RadioButtonGroupProps<unknown>, "value" | "onChange"> {
	name: string;
	defaultValue?: unknown;
	onChange?: (value: unknown) => void;
	validations?: ValidationRules;
}

/** A `RadioButtonGroup` that is bound to the surrounding form. */
export function FormRadioButtonGroup({
	name,
	defaultValue,
	onChange,
	validations,
	...groupProps
}: FormRadioButtonGroupProps) {
	const { field, error } = useFormController({ name, value: defaultValue, validations });
	return (
		<ErrorMessageWrapper message={error?.message}>
			<RadioButtonGroup
				{...groupProps}
				value={field.value}
				onChange={(value) => {
					field.onChange(value);
					onChange?.(value);
				}}
			/>
		</ErrorMessageWrapper>
	);
}

const useStyles = buildThemedStyles((tokens) => {
	const ringSize = tokens["space-large"];
	return {
		row: {
			flexDirection: "row",
			alignItems: "center",
			gap: tokens["space-slim"],
			minHeight: 52,
			paddingVertical: tokens["space-slim"],
		},
		small: { minHeight: 44, paddingVertical: tokens["space-small"] },
		words: { flex: 1 },
		label: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
		shrink: { flexShrink: 1 },
		ring: {
			alignItems: "center",
			justifyContent: "center",
			width: ringSize,
			height: ringSize,
			borderWidth: tokens["border-thick"],
			borderRadius: ringSize / 2,
			borderColor: tokens["color-interactive"],
		},
		dot: {
			width: ringSize / 2,
			height: ringSize / 2,
			borderRadius: ringSize / 4,
			backgroundColor: tokens["color-interactive"],
		},
		disabled: { borderColor: tokens["color-disabled"] },
		disabledDot: { backgroundColor: tokens["color-disabled"] },
	};
});
