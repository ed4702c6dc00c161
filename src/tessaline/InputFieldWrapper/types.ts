import type { ReactNode } from "react";
import type { FieldError } from "react-hook-form";
import type { TextStyle, ViewStyle } from "react-native";
import type { IconName } from "../Icon";

/** An icon, a label, or both. */
export type Affix = { icon: IconName; label?: string } | { icon?: IconName; label: string };
export type SuffixAffix = Affix & { onPress?: () => void; accessibilityLabel?: string };
export type Clearable = "never" | "while-editing" | "always";
export type PlaceholderMode = "normal" | "mini" | "hidden";

export interface FieldFrameOptions {
	placeholder?: string;
	assistiveText?: string;
	disabled?: boolean;
	/** A string is also shown below the field. */
	invalid?: boolean | string;
	prefix?: Affix;
	suffix?: SuffixAffix;
	loading?: boolean;
	loadingType?: "spinner" | "glimmer";
	toolbar?: ReactNode;
	toolbarVisibility?: "while-editing" | "always";
}

export interface FrameStyles {
	container?: ViewStyle;
	placeholderText?: TextStyle;
	prefixLabel?: TextStyle;
	suffixLabel?: TextStyle;
}

export interface InputFieldWrapperProps extends FieldFrameOptions {
	children?: ReactNode;
	placeholderMode?: PlaceholderMode;
	/** The same as `placeholderMode` "mini". */
	hasMiniLabel?: boolean;
	hasValue?: boolean;
	focused?: boolean;
	/** The error from the form's controller. */
	error?: Pick<FieldError, "message" | "ref">;
	showClearAction?: boolean;
	onClear?: () => void;
	multiline?: boolean;
	styleOverride?: FrameStyles;
}

export interface ClearActionProps {
	onPress?: () => void;
	hasMarginRight?: boolean;
	/** False if it may disappear as soon as the field loses the focus. */
	isTabStop?: boolean;
}

export interface ShowClearOptions {
	clearable: Clearable;
	multiline?: boolean;
	focused: boolean;
	hasValue: boolean;
	disabled?: boolean;
}
