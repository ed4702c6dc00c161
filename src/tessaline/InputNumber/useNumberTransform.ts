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

const isGrouped = (text: string) => /^[-+]?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(text);

type Stored = number | string | null | undefined;

/**
 * Turns typed text into a number for the form, and back. It remembers what was typed, so that 1.50
 * doesn't become 1.5 under the person's fingers, and shows it only while it reads as the current value.
 */
export function useNumberTransform(value: Stored) {
	const { decimal } = useTessalineContext().floatSeparators;
	const [typed, setTyped] = useState(String(value ?? ""));

	/** A comma is the decimal sign of many keypads, also where the language groups thousands with it. */
	const withPoint = (text: string) =>
		decimal === "." && isGrouped(text) ? text.replaceAll(",", "") : text.replace(",", ".");
	const asWritten = (text: string) => text.replace(".", decimal);
	const plain = withPoint(typed);
	const readsAsTyped = (text: string) =>
		text !== "" && (text === plain || Number(text) === Number(plain));

	return {
		inputTransform(stored: Stored): string | undefined {
			const text = withPoint(String(stored ?? ""));
			// "1,80" may be on its way to "1,800": it stays as it is typed.
			if (decimal === "." && typed.includes(",") && readsAsTyped(text)) return typed;
			if (shouldShowUserValue(plain) && readsAsTyped(text)) return asWritten(plain);
			return (NUMBER_PATTERN.test(text) ? asWritten(text) : String(stored ?? "")) || undefined;
		},
		outputTransform(text = ""): number | string {
			setTyped(text);
			const number = withPoint(text);
			return NUMBER_PATTERN.test(number) ? Number(number) : text;
		},
	};
}
