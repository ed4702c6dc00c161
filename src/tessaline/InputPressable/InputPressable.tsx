import { Pressable, Text } from "react-native";
import {
	getPlaceholderMode,
	InputFieldWrapper,
	useCommonInputStyles,
	useShowClear,
} from "../InputFieldWrapper";
import { getNameAndValueProps } from "../platform/getNameAndValueProps";
import { rememberPressedElement } from "../platform/modalFocus";
import { reportPress } from "../platform/reportPress";
import { withoutPressDelay } from "../platform/withoutPressDelay";
import { MAX_TEXT_SCALE } from "../theme";
import { useStyles } from "./styles";
import type { InputPressableProps } from "./types";

/** Looks like a text field, but opens something else when pressed. */
export function InputPressable({
	ref,
	value,
	placeholder,
	disabled = false,
	invalid,
	error,
	showMiniLabel = true,
	onPress,
	accessibilityLabel = placeholder,
	accessibilityHint,
	prefix,
	suffix,
	clearable = "never",
	onClear,
	focused = false,
}: InputPressableProps) {
	const commonStyles = useCommonInputStyles();
	const styles = useStyles();
	const hasValue = Boolean(value);
	const placeholderMode = getPlaceholderMode(hasValue, showMiniLabel);
	const showClearAction = useShowClear({ clearable, focused: false, hasValue, disabled });
	return (
		<InputFieldWrapper
			prefix={prefix}
			suffix={suffix}
			hasValue={hasValue}
			placeholderMode={placeholderMode}
			focused={focused}
			error={error}
			invalid={invalid}
			placeholder={placeholder}
			disabled={disabled}
			showClearAction={showClearAction}
			onClear={onClear}
		>
			<Pressable
				{...withoutPressDelay}
				accessibilityRole="button"
				{...getNameAndValueProps(accessibilityLabel, value)}
				accessibilityHint={accessibilityHint}
				disabled={disabled}
				onPress={(event) => {
					rememberPressedElement(event?.currentTarget);
					reportPress("button");
					onPress?.();
				}}
				style={({ pressed }) => [
					styles.pressable,
					prefix?.icon ? commonStyles.inputReachOverIcon : commonStyles.inputReach,
					placeholderMode === "mini" && styles.underLabel,
					pressed && styles.pressed,
				]}
			>
				<Text
					ref={ref}
					testID="inputPressableText"
					aria-hidden
					accessibilityElementsHidden
					importantForAccessibility="no"
					maxFontSizeMultiplier={MAX_TEXT_SCALE}
					style={[commonStyles.input, styles.text, disabled && commonStyles.inputDisabled]}
				>
					{value}
				</Text>
			</Pressable>
		</InputFieldWrapper>
	);
}
