import type { Ref } from "react";
import type { FieldError } from "react-hook-form";
import type { TextInstance } from "react-native";
import type { Affix, Clearable, SuffixAffix } from "../InputFieldWrapper";

export interface InputPressableProps {
	ref?: Ref<TextInstance>;
	value?: string;
	placeholder?: string;
	disabled?: boolean;
	invalid?: boolean | string;
	error?: Pick<FieldError, "message">;
	showMiniLabel?: boolean;
	onPress?: () => void;
	accessibilityLabel?: string;
	accessibilityHint?: string;
	prefix?: Affix;
	suffix?: SuffixAffix;
	clearable?: Clearable;
	onClear?: () => void;
	focused?: boolean;
}
