import { useCallback, useRef } from "react";
import { type NativeSyntheticEvent, Platform } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { getCaret } from "../platform/caret";

/** Phones insert this character for a picture or a dictation. */
const OBJECT_PLACEHOLDERS = /\uFFFC/g;

interface TypedTextOptions {
	/** The field's value before `toShown`. */
	value: string | undefined;
	toShown: (value: string | undefined) => string | undefined;
	toStored: (text: string, caret?: number) => string | undefined;
	/** False for a password, to which outer spaces belong. */
	canTrim: boolean;
	onChange: (value: string | undefined) => void;
}

/** What the user's typing, the clear button and leaving the field do to its value. */
export function useTypedText({ value, toShown, toStored, canTrim, onChange }: TypedTextOptions) {
	/** The newest value, also if the field is left before the next render. */
	const valueRef = useRef(value);
	valueRef.current = value;
	const caretRef = useRef<number>(undefined);

	const changeText = (newText: string) => {
		const text = Platform.OS === "ios" ? newText.replace(OBJECT_PLACEHOLDERS, "") : newText;
		const newValue = toStored(text, caretRef.current);
		caretRef.current = undefined;
		valueRef.current = newValue;
		onChange(newValue);
	};
	const trimText = () => {
		if (!canTrim) return;
		const text = toShown(valueRef.current);
		if (typeof text === "string" && text !== text.trim()) changeText(text.trim());
	};
	const latestRef = useLatest({ changeText, trimText });

	return {
		changeText,
		clearText: useCallback(() => latestRef.current.changeText(""), []),
		/** Removes the spaces around the text. */
		trimText: useCallback(() => latestRef.current.trimText(), []),
		/** The caret is reported before the text. */
		rememberCaret: (event: NativeSyntheticEvent<unknown>) => {
			caretRef.current = getCaret(event);
		},
	};
}
