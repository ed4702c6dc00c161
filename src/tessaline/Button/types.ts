import type { ViewStyle } from "react-native";
import type { ActionLabelProps } from "../ActionLabel";
import type { IconName } from "../Icon";

export type ButtonVariation = "work" | "learning" | "destructive" | "cancel";
export type ButtonType = "primary" | "secondary" | "tertiary";

export interface ButtonProps {
	label?: string;
	onPress?: () => void;
	variation?: ButtonVariation;
	type?: ButtonType;
	size?: "base" | "small";
	fullWidth?: boolean;
	fullHeight?: boolean;
	disabled?: boolean;
	/** Moving stripes; presses are ignored. */
	loading?: boolean;
	icon?: IconName;
	accessibilityLabel?: string;
	accessibilityHint?: string;
	/** "X" becomes "TSL-X-Button"; without it, the spoken label is the id. */
	testID?: string;
	/** Tells into how many lines the label was broken. */
	onTextLayout?: ActionLabelProps["onTextLayout"];
	UNSAFE_style?: {
		container?: ViewStyle;
		contentContainer?: ViewStyle;
		iconContainer?: ViewStyle;
		actionLabelContainer?: ViewStyle;
	};
}
