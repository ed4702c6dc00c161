import { Pressable, View } from "react-native";
import { useFieldValue, useFormController } from "../fields";
import { pressWithSpace } from "../platform/pressWithSpace";
import { reportPress } from "../platform/reportPress";
import { scaleLength } from "../platform/scaleLength";
import { withoutPressDelay } from "../platform/withoutPressDelay";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import { CheckboxMark } from "./CheckboxMark";
import type { CheckboxProps } from "./types";

const useStyles = buildThemedStyles((tokens) => {
	const boxSize = tokens["space-large"] + tokens["space-smaller"];
	return {
		row: {
			flexDirection: "row",
			justifyContent: "space-between",
			alignItems: "flex-start",
			width: "100%",
			paddingVertical: tokens["space-small"],
		},
		label: { flex: 1, gap: tokens["space-smaller"], paddingTop: tokens["space-smallest"] },
		mark: { marginLeft: tokens["space-smaller"] },
		markBesideFirstLine: { justifyContent: "center", height: scaleLength(boxSize) },
		pressed: { opacity: tokens["opacity-pressed"] },
	};
});

/** A box to tick, with its label. Its state is kept by the caller or by the form. */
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
	const { field } = useFormController({ name, value: checked ?? defaultChecked });
	const isChecked = Boolean(useFieldValue(field, checked));
	const checkedState = isChecked || (isPartlyChecked ? "mixed" : false);
	const toggle = () => {
		reportPress("checkbox");
		onChange?.(!isChecked);
		field.onChange(!isChecked);
	};
	return (
		<Pressable
			{...withoutPressDelay}
			accessibilityRole="checkbox"
			accessibilityLabel={accessibilityLabel}
			accessibilityState={{ checked: checkedState, disabled }}
			aria-checked={checkedState}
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
			<View style={[styles.mark, label ? styles.markBesideFirstLine : undefined]}>
				<CheckboxMark checked={checkedState} disabled={disabled} />
			</View>
		</Pressable>
	);
}
