import type { IntlShape } from "react-intl";

export interface FloatSeparators {
	decimal: string;
	group?: string;
}

/** Spanish doesn't group four digits, so it takes a long number to see how a language writes them. */
const sample = 1234567.8;

/** How the language writes its numbers. */
export function getFloatSeparators(intl: Pick<IntlShape, "formatNumberToParts">): FloatSeparators {
	const parts = intl.formatNumberToParts(sample);
	const find = (wanted: string) => parts.find(({ type }) => type === wanted)?.value;
	return { decimal: find("decimal") ?? ".", group: find("group") };
}
