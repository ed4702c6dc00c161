/** In characters. A longer answer fills the model's context, which then drops the beginning of the conversation. */
export const LONGEST_ANSWER = 10_000;
/** Room for field names and the sentence around the data. */
const FRAME = 500;

const halves = (from: number, to: number): number[] =>
	from < to ? [] : [from, ...halves(Math.floor(from / 2), to)];
/** The limits to try, one after another, until the value fits: entries per list and characters per text. */
const steps = [
	...[Number.POSITIVE_INFINITY, ...halves(256, 1)].map((entries) => ({
		entries,
		letters: Number.POSITIVE_INFINITY,
	})),
	...halves(2000, 30).map((letters) => ({ entries: 1, letters })),
];

/**
 * Returns a copy that is short enough for an answer to the model. Lists are shortened first, then texts. Each
 * says that something was left out.
 */
export function shorten<Value>(value: Value, limit = LONGEST_ANSWER - FRAME): Value {
	let text = "";
	for (const { entries, letters } of steps) {
		text = JSON.stringify(value, (_, inner) => {
			if (Array.isArray(inner) && inner.length > entries)
				return [...inner.slice(0, entries), `… and ${inner.length - entries} more, left out here`];
			if (typeof inner === "string" && inner.length > letters) return `${inner.slice(0, letters)}…`;
			return inner;
		});
		// Measured as it is sent: nested in another text, its quotes are escaped.
		if (JSON.stringify(text).length <= limit) break;
	}
	return JSON.parse(text);
}
