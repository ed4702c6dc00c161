import { Platform } from "react-native";
import { Switch } from "react-native-gesture-handler";
import { type Tokens, useTessalineTheme } from "../theme";
import type { SwitchControlProps } from "./SwitchControl.types";

const drawsItsOwnTrack = Platform.OS === "ios" && String(Platform.Version).startsWith("26.");

const androidColors = (tokens: Tokens, isOn: boolean, disabled?: boolean) => ({
	thumbColor: disabled
		? tokens["color-disabled"]
		: tokens[isOn ? "color-interactive" : "color-interactive--background"],
	trackColor: {
		true: tokens[disabled ? "color-disabled--secondary" : "color-green--lighter"],
		false: tokens[disabled ? "color-disabled--secondary" : "color-disabled"],
	},
});

const iosColors = (tokens: Tokens) => ({
	trackColor: {
		true: tokens["color-interactive"],
		false: tokens["color-interactive--background"],
	},
	ios_backgroundColor: drawsItsOwnTrack ? undefined : tokens["color-interactive--background"],
});

/** The native switch, in the version that also works in sheets and lists with gestures. */
export function SwitchControl({
	isOn,
	onChange,
	disabled,
	accessibilityLabel,
	accessibilityHint,
}: SwitchControlProps) {
	const { tokens } = useTessalineTheme();
	return (
		<Switch
			value={isOn}
			onValueChange={onChange}
			disabled={disabled}
			accessibilityRole="switch"
			accessibilityLabel={accessibilityLabel}
			accessibilityHint={accessibilityHint}
			accessibilityState={{ disabled, checked: isOn }}
			{...(Platform.OS === "android" ? androidColors(tokens, isOn, disabled) : iosColors(tokens))}
		/>
	);
}
