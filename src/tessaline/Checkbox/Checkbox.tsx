import { Pressable, View } from "react-native";
import { useFieldValue, useFormController } from "../fields";
import { Icon } from "../Icon";
import { pressAtOnce } from "../platform/pressAtOnce";
import { scaleLength } from "../platform/scaleLength";
import { pressWithSpace } from "../platform/spaceKey";
import { Text } from "../Text";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { CheckboxProps } from "./types";

const useStyles = buildThemedStyles((tokens) => {
	const side = tokens["space-large"] + tokens["space-smaller"];
	return {
		row: {
			flexDirection: "row",
			justifyContent: "space-between",
			alignItems: "flex-start",
			width: "100%",
			paddingVertical: tokens["space-small"],
		},
		label: { flex: 1, gap: tokens["space-smaller"], paddingTop: tokens["space-smallest"] },
		besideFirstLine: { justifyContent: "center", height: scaleLength(side) },
		box: {
			alignItems: "center",
			justifyContent: "center",
			width: side,
			height: side,
			marginLeft: tokens["space-smaller"],
			borderWidth: tokens["border-thick"],
			borderRadius: tokens["radius-base"],
			borderColor: tokens["color-interactive"],
		},
		checked: { backgroundColor: tokens["color-interactive"] },
		disabled: { borderColor: tokens["color-disabled"] },
		checkedDisabled: { backgroundColor: tokens["color-disabled"] },
		pressed: { opacity: tokens["opacity-pressed"] },
	};
});

/** A box to tick, after its label. Its owner holds the state, or the form does. */
export function Checkbox({
	name,
	label,
	checked,
	defaultChecked,
	onChange,
	isPartlyChecked = false,
	disabled,
	accessibilityLabel = label,
}: CheckboxProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const { field } = useFormController({ name, value: checked ?? defaultChecked });
	const isChecked = Boolean(useFieldValue(field, checked));
	const state = isChecked || (isPartlyChecked ? "mixed" : false);
	const toggle = () => {
		onChange?.(!isChecked);
		field.onChange(!isChecked);
	};
	return (
		<Pressable
			{...pressAtOnce}
			accessibilityRole="checkbox"
			accessibilityLabel={accessibilityLabel}
			accessibilityState={{ checked: state, disabled }}
			aria-checked={state}
			disabled={disabled}
			hitSlop={label ? undefined : 8}
			onPress={toggle}
			{...pressWithSpace(toggle)}
			style={({ pressed }) => [styles.row, pressed && styles.pressed]}
		>
			<View style={styles.label}>
				{label ? (
					<Text variation={disabled ? "disabled" : "base"} hideFromScreenReader>
						{label}
					</Text>
				) : null}
			</View>
			<View style={label ? styles.besideFirstLine : undefined}>
				<View
					style={[
						styles.box,
						state && styles.checked,
						disabled && styles.disabled,
						disabled && state && styles.checkedDisabled,
					]}
				>
					{state ? (
						<Icon
							name={isChecked ? "checkmark" : "dash"}
							size="small"
							customColor={tokens["color-white"]}
						/>
					) : null}
				</View>
			</View>
		</Pressable>
	);
}
