import type { ReactNode, Ref } from "react";
import type { AccessibilityRole, TextInstance, TextLayoutEvent, TextStyle } from "react-native";
import type { ColorName } from "../theme";

export type TextAlign = "start" | "end" | "center";
export type TextTransform = "none" | "lowercase" | "uppercase" | "capitalize";
export type MaxLines = "single" | "small" | "base" | "large" | "extraLarge" | "unlimited" | number;
export type FontWeight = "regular" | "medium" | "semiBold" | "bold" | "extraBold" | "black";
export type TextSize =
	| "smallest"
	| "smaller"
	| "small"
	| "default"
	| "large"
	| "larger"
	| "largest"
	| "jumbo"
	| "extravagant";
export type LineHeight =
	"minuscule" | "tight" | "base" | "large" | "larger" | "largest" | "jumbo" | "extravagant";

/** The props that all text components share. */
export interface CommonTextProps {
	children?: ReactNode;
	align?: TextAlign;
	/** For texts on dark or coloured backgrounds. */
	reverseTheme?: boolean;
	maxLines?: MaxLines;
	allowFontScaling?: boolean;
	/** The largest font size when the phone's text size is increased. */
	maxFontScaleSize?: number;
	adjustsFontSizeToFit?: boolean;
	strikeThrough?: boolean;
	underline?: TextStyle["textDecorationStyle"];
	hideFromScreenReader?: boolean;
	selectable?: boolean;
	testID?: string;
	onTextLayout?: (event: TextLayoutEvent) => void;
	UNSAFE_style?: { textStyle?: TextStyle };
}

export interface TypographyProps extends CommonTextProps {
	ref?: Ref<TextInstance>;
	fontFamily?: "base" | "display";
	fontStyle?: "regular" | "italic";
	fontWeight?: FontWeight;
	color?: ColorName | "default";
	size?: TextSize;
	lineHeight?: LineHeight;
	letterSpacing?: "base" | "loose";
	transform?: TextTransform;
	accessibilityRole?: AccessibilityRole;
}
