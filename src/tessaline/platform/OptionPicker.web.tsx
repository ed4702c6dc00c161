import type { CSSProperties } from "react";
import { View } from "react-native";
import { useTessalineTheme } from "../theme";
import type { OptionPickerProps } from "./OptionPicker.types";

/** The browser's own list of options, invisible above the field, so that a tap or a key opens it. */
export function OptionPicker({
	children,
	options,
	disabled,
	invalid,
	onChange,
	onFocusChange,
	label,
	testID,
}: OptionPickerProps) {
	const { theme, tokens } = useTessalineTheme();
	const activeIndex = options.findIndex(({ isActive }) => isActive);
	const selectStyle: CSSProperties = {
		position: "absolute",
		inset: 0,
		width: "100%",
		height: "100%",
		margin: 0,
		opacity: 0,
		appearance: "none",
		cursor: disabled ? "default" : "pointer",
		fontSize: tokens["typography--fontSize-base"],
		color: tokens["color-text"],
		backgroundColor: tokens["color-surface"],
		colorScheme: theme,
	};
	return (
		<View testID={testID} style={{ width: "100%" }}>
			{children}
			<select
				aria-label={label}
				aria-invalid={invalid}
				disabled={disabled}
				style={selectStyle}
				// Options are identified by index. For an unknown value, nothing is selected.
				value={activeIndex}
				onChange={({ target }) => {
					const picked = options[Number(target.value)];
					if (picked) onChange(picked.value);
				}}
				onFocus={() => onFocusChange?.(true)}
				onBlur={() => onFocusChange?.(false)}
			>
				{activeIndex < 0 && <option value={-1} hidden />}
				{options.map((option, index) => (
					<option key={index} value={index}>
						{option.label}
					</option>
				))}
			</select>
		</View>
	);
}
