import { Picker } from "@react-native-picker/picker";
import { type Ref, useRef, useState } from "react";
import { Platform, Pressable, View, type ViewInstance, type ViewProps } from "react-native";
import { ActionLabel } from "../ActionLabel";
import { useTessalineI18n } from "../i18n";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import { rememberPressedElement } from "./modalFocus";
import type { OptionPickerProps } from "./OptionPicker.types";
import { SelectPressable } from "./SelectPressable";
import { Sheet } from "./Sheet";
import type { SheetHandle } from "./Sheet.types";

const useStyles = buildThemedStyles((tokens) => ({
	field: { width: "100%" },
	dropdown: {
		position: "absolute",
		top: 0,
		left: 0,
		width: "100%",
		height: "100%",
		opacity: 0,
		color: "transparent",
		backgroundColor: "transparent",
	},
	done: { alignSelf: "flex-end", padding: tokens["space-base"] },
	pressed: { opacity: tokens["opacity-pressed"] },
}));

/** Wraps a field that opens the native list: a dropdown on Android, a wheel in a sheet on iOS. */
export const OptionPicker = (props: OptionPickerProps) =>
	Platform.OS === "android" ? <AndroidDropdown {...props} /> : <IosWheel {...props} />;

/** Android doesn't support `onAccessibilityTap`, and a view without a press handler ignores a double tap. */
const createActivationProps = (onActivate: () => void): ViewProps => ({
	accessibilityActions: [{ name: "activate" }],
	onAccessibilityAction: onActivate,
});

interface PressableFieldProps extends Omit<OptionPickerProps, "options" | "onChange"> {
	ref?: Ref<ViewInstance>;
	onActivate: () => void;
}

function PressableField({
	ref,
	children,
	disabled,
	label,
	valueText,
	hint,
	testID,
	onActivate,
}: PressableFieldProps) {
	const styles = useStyles();
	return (
		<View
			ref={ref}
			accessible
			testID={testID}
			accessibilityRole="button"
			accessibilityLabel={label}
			accessibilityValue={{ text: valueText }}
			accessibilityHint={hint}
			accessibilityState={{ disabled }}
			onAccessibilityTap={disabled ? undefined : onActivate}
			{...(Platform.OS === "android" && !disabled && createActivationProps(onActivate))}
			style={styles.field}
		>
			{children}
		</View>
	);
}

function usePickerItems(options: OptionPickerProps["options"]) {
	const { tokens } = useTessalineTheme();
	return options.map(({ label, value, isActive }, index) => (
		<Picker.Item
			key={index}
			label={label}
			value={value}
			color={tokens[isActive ? "color-interactive" : "color-text"]}
		/>
	));
}

function AndroidDropdown({ children, ...props }: OptionPickerProps) {
	const { options, disabled, onChange } = props;
	const styles = useStyles();
	const pickerRef = useRef<Picker<string>>(null);
	// The native list also opens while it is disabled.
	const open = () => {
		if (!disabled) pickerRef.current?.focus();
	};
	const items = usePickerItems(options);
	return (
		<PressableField {...props} onActivate={open}>
			<SelectPressable onPress={open}>
				{children}
				<Picker
					ref={pickerRef}
					mode="dropdown"
					enabled={!disabled}
					selectedValue={options.find(({ isActive }) => isActive)?.value}
					onValueChange={onChange}
					style={styles.dropdown}
				>
					{items}
				</Picker>
			</SelectPressable>
		</PressableField>
	);
}

/** The wheel passes many options while turning, so only the one shown when the sheet closes is selected. */
function IosWheel({ children, ...props }: OptionPickerProps) {
	const { options, disabled, onChange, label } = props;
	const { t } = useTessalineI18n();
	const styles = useStyles();
	const fieldRef = useRef<ViewInstance>(null);
	const sheetRef = useRef<SheetHandle>(null);
	const [turnedToValue, setTurnedToValue] = useState<string>();
	const activeValue = options.find(({ isActive }) => isActive)?.value;
	const items = usePickerItems(options);
	const open = () => {
		if (disabled) return;
		rememberPressedElement(fieldRef.current);
		sheetRef.current?.open();
	};
	const applySelection = (position: number) => {
		if (position >= 0) return;
		setTurnedToValue(undefined);
		if (turnedToValue !== undefined && turnedToValue !== activeValue) onChange(turnedToValue);
	};
	return (
		<>
			<PressableField {...props} ref={fieldRef} onActivate={open}>
				<SelectPressable onPress={open}>{children}</SelectPressable>
			</PressableField>
			<Sheet
				ref={sheetRef}
				label={label}
				// Drags turn the wheel instead of moving the sheet.
				scrollEnabled={false}
				onPositionChange={applySelection}
				header={
					<Pressable
						accessibilityRole="button"
						onPress={() => sheetRef.current?.close()}
						style={({ pressed }) => [styles.done, pressed && styles.pressed]}
					>
						<ActionLabel>{t("done")}</ActionLabel>
					</Pressable>
				}
			>
				<Picker selectedValue={turnedToValue ?? activeValue} onValueChange={setTurnedToValue}>
					{items}
				</Picker>
			</Sheet>
		</>
	);
}
