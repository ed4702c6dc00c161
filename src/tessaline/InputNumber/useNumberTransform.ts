import { useState } from "react";
import { useTessalineContext } from "../context";

export const NUMBER_PATTERN = /^[-+]?(([0-9]*\.[0-9]+)|([0-9]+)|([0-9]+(\.?[0-9]+)?e[-+]?[0-9]+))$/;

const unfinished = [
	/^[-+]?[0-9]*\.$/,
	/^[-+]?[0-9]+(\.?[0-9]+)?e$/,
	/^[-+]+$/,
	/^[-+]?[0-9]*\.[0-9]*0+$/,
];

/** Whether a typed number looks different from the number's own text, as 1. and 1.50 do. */
export const shouldShowUserValue = (text: string) =>
	unfinished.some((pattern) => pattern.test(text));

type Stored = number | string | null | undefined;

/**
 * Turns typed text into a number for the form, and back. It remembers what was typed, so that 1.50
 * doesn't become 1.5 under the person's fingers, and shows it only while it reads as the current value.
 */
export function useNumberTransform(value: Stored) {
	const { decimal } = useTessalineContext().floatSeparators;
	const [typed, setTyped] = useState(String(value ?? ""));

	const withPoint = (text: string) => (decimal === "." ? text : text.replace(decimal, "."));
	const asWritten = (text: string) => text.replace(".", decimal);
	const readsAsTyped = (text: string) =>
		text !== "" && (text === typed || Number(text) === Number(typed));

	return {
		inputTransform(stored: Stored): string | undefined {
			const text = withPoint(String(stored ?? ""));
			if (shouldShowUserValue(typed) && readsAsTyped(text)) return asWritten(typed);
			return (NUMBER_PATTERN.test(text) ? asWritten(text) : String(stored ?? "")) || undefined;
		},
		outputTransform(text = ""): number | string {
			const plain = withPoint(text);
			setTyped(plain);
			return NUMBER_PATTERN.test(plain) ? Number(plain) : text;
		},
	};
}
