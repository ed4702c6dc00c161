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
	/** Shows moving stripes and ignores presses. */
	loading?: boolean;
	icon?: IconName;
	accessibilityLabel?: string;
	accessibilityHint?: string;
	/** "X" becomes "TSL-X-Button". Defaults to the accessibility label. */
	testID?: string;
	/** Reports into how many lines the label was broken. */
	onTextLayout?: ActionLabelProps["onTextLayout"];
	UNSAFE_style?: {
		container?: ViewStyle;
		contentContainer?: ViewStyle;
		iconContainer?: ViewStyle;
		actionLabelContainer?: ViewStyle;
	};
}
