import type { Ref } from "react";
import type { TextInputProps, TextStyle } from "react-native";
import type { ValidationRules } from "../fields";
import type { Clearable, FieldFrameOptions, FrameStyles } from "../InputFieldWrapper";

export interface InputTextHandle {
	focus(): void;
	blur(): void;
	clear(): void;
	/** The position in characters from the start. */
	placeCaret(at: number): void;
}

type PlatformOptions = Pick<
	TextInputProps,
	| "allowFontScaling"
	| "autoFocus"
	| "autoComplete"
	| "textContentType"
	| "autoCapitalize"
	| "autoCorrect"
	| "spellCheck"
	| "secureTextEntry"
	| "selectTextOnFocus"
	| "onFocus"
	| "accessibilityHint"
	| "testID"
>;

export interface InputTextProps extends FieldFrameOptions, PlatformOptions {
	ref?: Ref<InputTextHandle>;
	name?: string;
	/** Takes precedence over the form's value; null counts as omitted. */
	value?: string | null;
	defaultValue?: string;
	validations?: ValidationRules;
	/** Whether a field with a value shows a small label above it, or none. */
	showMiniLabel?: boolean;
	readonly?: boolean;
	clearable?: Clearable;
	multiline?: boolean;
	keyboard?: TextInputProps["keyboardType"];
	transform?: {
		// biome-ignore lint/suspicious/noExplicitAny: the stored value is of any kind
		input?: (stored: any) => string | undefined;
		// biome-ignore lint/suspicious/noExplicitAny: the stored value is of any kind
		output?: (typed: string | undefined, caret?: number) => any;
	};
	// biome-ignore lint/suspicious/noExplicitAny: what `transform.output` made of the text
	onChangeText?: (value: any) => void;
	onBlur?: () => void;
	onSubmitEditing?: () => void;
	accessibilityLabel?: string;
	styleOverride?: FrameStyles & { inputText?: TextStyle };
}
