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
	const element = useRef<TextInputInstance>(null);
	useImperativeHandle(
		ref,
		() => ({
			focus: () => element.current?.focus(),
			blur: () => element.current?.blur(),
			clear: onClear,
			placeCaret: (at) => placeCaret(element.current, at),
		}),
		[onClear],
	);
	return element;
}
