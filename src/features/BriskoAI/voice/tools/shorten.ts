/** More than this fills the model's memory, and it forgets what was said first. */
export const LONGEST_ANSWER = 10_000;
/** For what stands around the data: names of fields, a sentence. */
const FRAME = 500;

const halves = (from: number, to: number): number[] =>
	from < to ? [] : [from, ...halves(Math.floor(from / 2), to)];
/** How many entries of each list and letters of each text are kept, until it fits. */
const steps = [
	...[Number.POSITIVE_INFINITY, ...halves(256, 1)].map((entries) => ({
		entries,
		letters: Number.POSITIVE_INFINITY,
	})),
	...halves(2000, 30).map((letters) => ({ entries: 1, letters })),
];

/**
 * A copy that an answer to the model has room for. The longest lists are shortened first, then the longest
 * texts; each tells that there is more.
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
		// As it travels: a text within a text has its quotes marked.
		if (JSON.stringify(text).length <= limit) break;
	}
	return JSON.parse(text);
}
