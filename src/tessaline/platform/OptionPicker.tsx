import { Picker } from "@react-native-picker/picker";
import { type Ref, useRef, useState } from "react";
import { Platform, Pressable, View, type ViewInstance, type ViewProps } from "react-native";
import { ActionLabel } from "../ActionLabel";
import { useTessalineI18n } from "../i18n";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import { notePress } from "./modalFocus";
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
	Platform.OS === "android" ? <Dropdown {...props} /> : <Wheel {...props} />;

/** Android doesn't support `onAccessibilityTap`, and a view without a press handler ignores a double tap. */
const activation = (onActivate: () => void): ViewProps => ({
	accessibilityActions: [{ name: "activate" }],
	onAccessibilityAction: onActivate,
});

function FieldElement({
	ref,
	children,
	disabled,
	label,
	valueText,
	hint,
	testID,
	onActivate,
}: Omit<OptionPickerProps, "options" | "onChange"> & {
	ref?: Ref<ViewInstance>;
	onActivate: () => void;
}) {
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
			{...(Platform.OS === "android" && !disabled && activation(onActivate))}
			style={styles.field}
		>
			{children}
		</View>
	);
}

function useItems(options: OptionPickerProps["options"]) {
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

function Dropdown({ children, ...props }: OptionPickerProps) {
	const { options, disabled, onChange } = props;
	const styles = useStyles();
	const picker = useRef<Picker<string>>(null);
	// The native list also opens while it is disabled.
	const open = () => disabled || picker.current?.focus();
	return (
		<FieldElement {...props} onActivate={open}>
			<SelectPressable onPress={open}>
				{children}
				<Picker
					ref={picker}
					mode="dropdown"
					enabled={!disabled}
					selectedValue={options.find(({ isActive }) => isActive)?.value}
					onValueChange={onChange}
					style={styles.dropdown}
				>
					{useItems(options)}
				</Picker>
			</SelectPressable>
		</FieldElement>
	);
}

/** The wheel passes many options while turning, so only the one shown when the sheet closes is selected. */
function Wheel({ children, ...props }: OptionPickerProps) {
	const { options, disabled, onChange, label } = props;
	const { t } = useTessalineI18n();
	const styles = useStyles();
	const field = useRef<ViewInstance>(null);
	const sheet = useRef<SheetHandle>(null);
	const [turnedTo, setTurnedTo] = useState<string>();
	const active = options.find(({ isActive }) => isActive)?.value;
	const open = () => {
		if (disabled) return;
		notePress(field.current);
		sheet.current?.open();
	};
	const finish = (position: number) => {
		if (position >= 0) return;
		setTurnedTo(undefined);
		if (turnedTo !== undefined && turnedTo !== active) onChange(turnedTo);
	};
	return (
		<>
			<FieldElement {...props} ref={field} onActivate={open}>
				<SelectPressable onPress={open}>{children}</SelectPressable>
			</FieldElement>
			<Sheet
				ref={sheet}
				label={label}
				// Drags turn the wheel instead of moving the sheet.
				scrollEnabled={false}
				onPositionChange={finish}
				header={
					<Pressable
						accessibilityRole="button"
						onPress={() => sheet.current?.close()}
						style={({ pressed }) => [styles.done, pressed && styles.pressed]}
					>
						<ActionLabel>{t("done")}</ActionLabel>
					</Pressable>
				}
			>
				<Picker selectedValue={turnedTo ?? active} onValueChange={setTurnedTo}>
					{useItems(options)}
				</Picker>
			</Sheet>
		</>
	);
}
