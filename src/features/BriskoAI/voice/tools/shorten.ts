/** In characters. A longer answer fills the model's context, which then drops the beginning of the conversation. */
export const MAX_ANSWER_LENGTH = 10_000;
/** Room for field names and the sentence around the data. */
const SENTENCE_LENGTH = 500;

const buildHalvedLimits = (from: number, to: number): number[] =>
	from < to ? [] : [from, ...buildHalvedLimits(Math.floor(from / 2), to)];
/** The limits to try, one after another, until the value fits: entries per list and characters per text. */
const limitSteps = [
	...[Number.POSITIVE_INFINITY, ...buildHalvedLimits(256, 1)].map((entries) => ({
		entries,
		letters: Number.POSITIVE_INFINITY,
	})),
	...buildHalvedLimits(2000, 30).map((letters) => ({ entries: 1, letters })),
];

/**
 * Returns a copy that is short enough for an answer to the model. Lists are shortened first, then texts. Each
 * says that something was left out.
 */
export function shorten<Value>(value: Value, limit = MAX_ANSWER_LENGTH - SENTENCE_LENGTH): Value {
	let text = "";
	for (const { entries, letters } of limitSteps) {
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
