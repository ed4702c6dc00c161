import { useCallback, useContext, useLayoutEffect, useState } from "react";
import { Platform, type TextInputInstance, type TextInputProps } from "react-native";
import { TextElementContext, useFieldValue, useFormController } from "../fields";
import { getPlaceholderMode, InputFieldWrapper, useShowClear } from "../InputFieldWrapper";
import { reportFieldBlurred } from "../platform/finishTyping";
import { fitHeight } from "../platform/fitHeight";
import { InputAccessoryBar } from "../platform/InputAccessoryBar";
import { selectAllText } from "../platform/selectAllText";
import { SensitiveContext } from "../sensitive";
import { MAX_TEXT_SCALE } from "../theme";
import type { InputTextProps } from "./types";
import { useKeyboardOrder } from "./useKeyboardOrder";
import { useTextInputRef } from "./useTextInputRef";
import { useTextStyle } from "./useTextStyle";
import { useTypedText } from "./useTypedText";

const returnUnchanged = (value: unknown) => value as string | undefined;
const toText = (value: unknown) =>
	value === undefined || value === null ? undefined : String(value);

const inBrowser = Platform.OS === "web";

/** Transparent, since the frame shows the label. Screen readers and password managers need this one. */
const transparentPlaceholder = (label: string | undefined): TextInputProps =>
	Platform.OS === "ios" ? {} : { placeholder: label, placeholderTextColor: "transparent" };

/** Android's screen reader reads a field's text instead of its name, which then becomes a part of the hint. */
function getHint(text: string, name: string | undefined, hint: string | undefined) {
	if (Platform.OS !== "android" || !text) return hint;
	return [name, hint].filter(Boolean).join(", ");
}

/** Whether the field holds an address or a personal number. */
const isSensitiveField = (keyboard: InputTextProps["keyboard"], autoComplete: string): boolean =>
	keyboard === "email-address" || keyboard === "phone-pad" || /^(email|tel|cc)/.test(autoComplete);

/** A text field with one or more lines. The name binds it to the form. */
export function InputText({
	ref,
	name,
	value: callerValue,
	defaultValue,
	validations,
	placeholder,
	showMiniLabel = true,
	assistiveText,
	invalid,
	disabled,
	readonly,
	prefix,
	suffix,
	multiline = false,
	clearable = multiline ? "never" : "while-editing",
	keyboard,
	transform = {},
	onChangeText,
	onFocus,
	onBlur,
	onSubmitEditing,
	autoComplete = "off",
	textContentType = "none",
	secureTextEntry,
	selectTextOnFocus,
	accessibilityLabel = placeholder,
	accessibilityHint,
	loading,
	loadingType,
	toolbar,
	toolbarVisibility,
	styleOverride,
	...platformProps
}: InputTextProps) {
	const { input: toShown = returnUnchanged, output: toStored = returnUnchanged } = transform;
	const { field, error } = useFormController({
		name,
		value: callerValue ?? defaultValue,
		validations,
	});
	const shownValue = toText(useFieldValue<unknown>(field, callerValue));
	const text = toShown(shownValue) ?? "";
	const hasValue = Boolean(shownValue || text);
	const placeholderMode = getPlaceholderMode(hasValue, showMiniLabel);

	const [focused, setFocused] = useState(false);
	const textStyle = useTextStyle({
		multiline,
		disabled,
		placeholderMode,
		hasPrefixIcon: Boolean(prefix?.icon),
	});
	const TextElement = useContext(TextElementContext);
	const SensitiveWrapper = useContext(SensitiveContext);

	const isHiddenText = secureTextEntry || /password/i.test(textContentType);
	const { changeText, clearText, trimText, rememberCaret } = useTypedText({
		value: shownValue,
		toShown,
		toStored,
		canTrim: !isHiddenText,
		onChange(newValue) {
			onChangeText?.(newValue);
			field.onChange(newValue);
		},
	});
	const elementRef = useTextInputRef({ ref, onClear: clearText });
	const { accessories, accessoryID, hasNextKey, returnKeyProps } = useKeyboardOrder({
		fieldName: field.name,
		elementRef,
		multiline,
	});

	// biome-ignore lint/correctness/useExhaustiveDependencies: another text may need another height
	useLayoutEffect(() => {
		if (multiline) fitHeight(elementRef.current);
	}, [multiline, elementRef, text, placeholderMode]);

	const setElement = useCallback(
		(instance: TextInputInstance | null) => {
			elementRef.current = instance;
			field.ref(instance);
		},
		[elementRef, field.ref],
	);

	const showClear = useShowClear({ clearable, multiline, focused, hasValue, disabled });

	const content = (
		<InputFieldWrapper
			placeholder={placeholder}
			placeholderMode={placeholderMode}
			hasValue={hasValue}
			focused={focused}
			error={error}
			invalid={invalid}
			disabled={disabled}
			assistiveText={assistiveText}
			prefix={prefix}
			suffix={suffix}
			showClearAction={showClear && !readonly}
			onClear={clearText}
			loading={loading}
			loadingType={loadingType}
			toolbar={toolbar}
			toolbarVisibility={toolbarVisibility}
			multiline={multiline}
			styleOverride={styleOverride}
		>
			<TextElement
				{...platformProps}
				{...(inBrowser && {
					"aria-invalid": Boolean(error || invalid),
					"aria-disabled": disabled,
				})}
				ref={setElement}
				value={text}
				onChange={rememberCaret}
				onChangeText={changeText}
				selectTextOnFocus={selectTextOnFocus && !inBrowser}
				editable={!disabled && !readonly}
				multiline={multiline}
				scrollEnabled={false}
				keyboardType={keyboard}
				secureTextEntry={secureTextEntry}
				autoComplete={autoComplete}
				textContentType={textContentType}
				accessibilityLabel={accessibilityLabel}
				accessibilityHint={getHint(text, accessibilityLabel, accessibilityHint)}
				maxFontSizeMultiplier={MAX_TEXT_SCALE}
				inputAccessoryViewID={accessories.hasProvider ? accessoryID : undefined}
				{...returnKeyProps}
				{...transparentPlaceholder(accessibilityLabel)}
				onSubmitEditing={() => {
					onSubmitEditing?.();
					if (hasNextKey) accessories.onFocusNext();
				}}
				onFocus={(event) => {
					if (selectTextOnFocus) selectAllText(elementRef.current);
					accessories.setFocusedInput(field.name, trimText);
					setFocused(true);
					onFocus?.(event);
				}}
				onBlur={() => {
					accessories.setFocusedInput("");
					setFocused(false);
					onBlur?.();
					field.onBlur();
					trimText();
					reportFieldBlurred();
				}}
				style={[textStyle, styleOverride?.inputText]}
			/>
			{accessories.hasProvider ? (
				<InputAccessoryBar
					inputAccessoryID={accessoryID}
					isActive={focused}
					canFocusNext={accessories.canFocusNext}
					onFocusNext={accessories.onFocusNext}
				/>
			) : null}
		</InputFieldWrapper>
	);
	const isSensitive = isHiddenText || isSensitiveField(keyboard, autoComplete);
	return isSensitive ? <SensitiveWrapper>{content}</SensitiveWrapper> : content;
}
