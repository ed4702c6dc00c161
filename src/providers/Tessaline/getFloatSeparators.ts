import type { IntlShape } from "react-intl";

export interface FloatSeparators {
	decimal: string;
	group?: string;
}

/** Spanish has no separator in four-digit numbers, so a longer one is needed. */
const sample = 1234567.8;

/** The language's decimal and group separators. */
export function getFloatSeparators(intl: Pick<IntlShape, "formatNumberToParts">): FloatSeparators {
	const parts = intl.formatNumberToParts(sample);
	const find = (wanted: string) => parts.find(({ type }) => type === wanted)?.value;
	return { decimal: find("decimal") ?? ".", group: find("group") };
}
