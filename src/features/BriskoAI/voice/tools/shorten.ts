/** In characters. A longer answer fills the model's context, which then drops the beginning of the conversation. */
export const MAX_ANSWER_LENGTH = 10_000;
/** Room for field names and the sentence around the data. */
const SENTENCE_LENGTH = 500;

const NO_LIMIT = Number.POSITIVE_INFINITY;

/** Such as 8, 4, 2, 1 for 8 and 1. */
function buildHalvedLimits(highest: number, lowest: number): number[] {
	const limits: number[] = [];
	for (let limit = highest; limit >= lowest; limit = Math.floor(limit / 2)) limits.push(limit);
	return limits;
}

/** The limits to try, one after another, until the value fits: entries per list and characters per text. */
const limitSteps = [
	{ maxEntries: NO_LIMIT, maxCharacters: NO_LIMIT },
	...buildHalvedLimits(256, 1).map((maxEntries) => ({ maxEntries, maxCharacters: NO_LIMIT })),
	...buildHalvedLimits(2000, 30).map((maxCharacters) => ({ maxEntries: 1, maxCharacters })),
];

function shortenOnce(value: unknown, maxEntries: number, maxCharacters: number): string {
	return JSON.stringify(value, (_key, innerValue) => {
		if (Array.isArray(innerValue) && innerValue.length > maxEntries) {
			const omittedCount = innerValue.length - maxEntries;
			return [...innerValue.slice(0, maxEntries), `… and ${omittedCount} more, left out here`];
		}
		if (typeof innerValue === "string" && innerValue.length > maxCharacters)
			return `${innerValue.slice(0, maxCharacters)}…`;
		return innerValue;
	});
}

/**
 * Returns a copy that is short enough for an answer to the model. Lists are shortened first, then texts. Each
 * says that something was left out.
 */
export function shorten<Value>(value: Value, limit = MAX_ANSWER_LENGTH - SENTENCE_LENGTH): Value {
	let text = "";
	for (const { maxEntries, maxCharacters } of limitSteps) {
		text = shortenOnce(value, maxEntries, maxCharacters);
		// Measured as it is sent: nested in another text, its quotes are escaped.
		if (JSON.stringify(text).length <= limit) break;
	}
	return JSON.parse(text);
}
