import type { ReactNode, Ref } from "react";
import {
	type AccessibilityState,
	type AccessibilityValue,
	Pressable,
	type PressableProps,
	type StyleProp,
	type ViewInstance,
	type ViewStyle,
} from "react-native";
import { getNameAndValueProps } from "../platform/getNameAndValueProps";
import { rememberPressedElement } from "../platform/modalFocus";
import { pressWithSpace } from "../platform/pressWithSpace";
import { reportPress } from "../platform/reportPress";
import { ScreenReaderGroup } from "../platform/ScreenReaderGroup";
import { withoutPressDelay } from "../platform/withoutPressDelay";
import { useTessalineTheme } from "../theme";

export interface PressableRowProps
	extends Pick<
		PressableProps,
		| "accessibilityLabel"
		| "accessibilityHint"
		| "accessibilityRole"
		| "accessibilityState"
		| "accessibilityValue"
		| "hitSlop"
		| "onLayout"
		| "onLongPress"
		| "onPressIn"
		| "onPressOut"
		| "testID"
	> {
	ref?: Ref<ViewInstance>;
	children?: ReactNode;
	onPress?: () => void;
	disabled?: boolean;
	style?: StyleProp<ViewStyle>;
	/** Added to `style` while pressed, instead of dimming. */
	pressedStyle?: StyleProp<ViewStyle>;
	/** The element's name in monitoring, instead of its text, which may contain a client's data. */
	"observability-label"?: string;
}

/** Browsers only support these names for the state; phones support them too. */
const toAriaProps = (
	{ disabled, busy, checked, expanded, selected }: AccessibilityState,
	{ now, min, max }: AccessibilityValue = {},
) => ({
	"aria-disabled": disabled,
	"aria-busy": busy,
	"aria-checked": checked,
	"aria-expanded": expanded,
	// A checkable element can't also be selected.
	"aria-selected": checked === undefined ? selected : undefined,
	// In browsers a button can't be selected.
	"aria-current": selected || undefined,
	"aria-valuenow": now,
	"aria-valuemin": min,
	"aria-valuemax": max,
});

/** A pressable element of any shape. It dims at once, and screen readers announce it as a button. */
export function PressableRow({
	accessibilityLabel,
	accessibilityRole = "button",
	accessibilityState,
	accessibilityValue,
	disabled,
	onPress,
	style,
	pressedStyle,
	children,
	...pressableProps
}: PressableRowProps) {
	const { tokens } = useTessalineTheme();
	const styleWhilePressed = pressedStyle ?? { opacity: tokens["opacity-pressed"] };
	const isCheckable = accessibilityRole === "checkbox" || accessibilityRole === "radio";
	return (
		<Pressable
			{...withoutPressDelay}
			{...(isCheckable && onPress && !disabled && pressWithSpace(onPress))}
			{...pressableProps}
			onPress={(event) => {
				rememberPressedElement(event?.currentTarget);
				reportPress(pressableProps["observability-label"] ?? accessibilityRole);
				onPress?.();
			}}
			disabled={disabled}
			accessibilityRole={accessibilityRole}
			{...(accessibilityLabel &&
				getNameAndValueProps(accessibilityLabel, accessibilityValue?.text))}
			{...toAriaProps({ disabled: Boolean(disabled), ...accessibilityState }, accessibilityValue)}
			style={({ pressed }) => [style, pressed && styleWhilePressed]}
		>
			<ScreenReaderGroup>{children}</ScreenReaderGroup>
		</Pressable>
	);
}
