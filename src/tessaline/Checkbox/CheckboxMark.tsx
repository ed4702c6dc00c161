import { View } from "react-native";
import { Icon } from "../Icon";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { CheckboxMarkProps } from "./types";

const useStyles = buildThemedStyles((tokens) => {
	const boxSize = tokens["space-large"] + tokens["space-smaller"];
	return {
		box: {
			alignItems: "center",
			justifyContent: "center",
			width: boxSize,
			height: boxSize,
			borderWidth: tokens["border-thick"],
			borderRadius: tokens["radius-base"],
			borderColor: tokens["color-interactive"],
		},
		checked: { backgroundColor: tokens["color-interactive"] },
		disabled: { borderColor: tokens["color-disabled"] },
		checkedDisabled: { backgroundColor: tokens["color-disabled"] },
	};
});

/** Only the image of a checkbox, for rows that can be ticked as a whole. */
export function CheckboxMark({ checked, disabled }: CheckboxMarkProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	return (
		<View
			style={[
				styles.box,
				checked && styles.checked,
				disabled && styles.disabled,
				disabled && checked && styles.checkedDisabled,
			]}
		>
			{checked ? (
				<Icon
					name={checked === "mixed" ? "dash" : "checkmark"}
					size="small"
					customColor={tokens["color-white"]}
				/>
			) : null}
		</View>
	);
}
