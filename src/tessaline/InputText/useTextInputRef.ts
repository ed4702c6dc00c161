import { type Ref, type RefObject, useImperativeHandle, useRef } from "react";
import type { TextInputInstance } from "react-native";
import { placeCaret } from "../platform/caret";
import type { InputTextHandle } from "./types";

/** Holds the native text input, and provides the methods of the caller's ref. */
export function useTextInputRef({
	ref,
	onClear,
}: {
	ref?: Ref<InputTextHandle>;
	onClear: () => void;
}): RefObject<TextInputInstance | null> {
	const elementRef = useRef<TextInputInstance>(null);
	useImperativeHandle(
		ref,
		() => ({
			focus: () => elementRef.current?.focus(),
			blur: () => elementRef.current?.blur(),
			clear: onClear,
			placeCaret: (at) => placeCaret(elementRef.current, at),
		}),
		[onClear],
	);
	return elementRef;
}
