import { Platform, Pressable, View } from "react-native";
import { useFieldValue, useFormController } from "../fields";
import { reportPress } from "../platform/reportPress";
import { SwitchControl } from "../platform/SwitchControl";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import type { BaseSwitchProps, SwitchProps } from "./types";

function useSwitch({ name, value, defaultValue, onValueChange, disabled }: BaseSwitchProps) {
	const { field } = useFormController({ name, value: value ?? defaultValue });
	const isOn = Boolean(useFieldValue(field, value));
	const setSwitch = (on: boolean) => {
		if (disabled) return;
		reportPress("switch");
		onValueChange?.(on);
		field.onChange(on);
	};
	return { isOn, setSwitch };
}

/** The switch without a label. */
export function BaseSwitch(props: BaseSwitchProps) {
	const { isOn, setSwitch } = useSwitch(props);
	return (
		<SwitchControl
			isOn={isOn}
			onChange={setSwitch}
			disabled={props.disabled}
			accessibilityLabel={props.accessibilityLabel}
		/>
	);
}

const inBrowser = Platform.OS === "web";

/** An on/off setting. Pressing its label also toggles it, and screen readers read the label with the switch. */
export function Switch({ label, description, ...props }: SwitchProps) {
	const styles = useStyles();
	const { isOn, setSwitch } = useSwitch(props);
	const { disabled, accessibilityLabel = label } = props;
	return (
		<View style={styles.row}>
			<Pressable
				accessible={false}
				tabIndex={-1}
				disabled={disabled}
				onPress={() => setSwitch(!isOn)}
				style={styles.labelArea}
			>
				{label ? (
					<Text variation={disabled ? "disabled" : "base"} hideFromScreenReader>
						{label}
					</Text>
				) : null}
				{description ? (
					<Text
						level="textSupporting"
						variation={disabled ? "disabled" : "subdued"}
						hideFromScreenReader={!inBrowser}
					>
						{description}
					</Text>
				) : null}
			</Pressable>
			<SwitchControl
				isOn={isOn}
				onChange={setSwitch}
				disabled={disabled}
				accessibilityLabel={accessibilityLabel}
				accessibilityHint={description}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		gap: tokens["space-slim"],
		width: "100%",
		minHeight: tokens["space-largest"],
	},
	labelArea: { flex: 1, paddingVertical: tokens["space-small"] },
}));
