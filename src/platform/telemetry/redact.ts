/** Fields that are never logged. Names are compared word by word: "accessToken" is removed, "keyboard" stays. */
const SECRET_WORDS = new Set(["token", "secret", "password", "pin", "key", "authorization"]);
const SECRET_PLURALS = new Set([...SECRET_WORDS].map((word) => `${word}s`));

const splitWords = (name: string) =>
	name
		.replace(/([a-z\d])([A-Z])/g, "$1 $2")
		.replace(/([A-Z]+)([A-Z][a-z])/g, "$1 $2")
		.toLowerCase()
		.split(/[^a-z\d]+/);

const isSecret = (name: string) =>
	splitWords(name).some((word) => SECRET_WORDS.has(word) || SECRET_PLURALS.has(word));

/**
 * Removes the query and fragment of addresses, which may hold tokens and search terms. The pattern starts at
 * "://" and doesn't backtrack, since a text may be very long.
 */
const removeQueries = (text: string) =>
	text.replace(/(:\/\/[^\s?#"'<>]*)(?:[?#][^\s"'<>]*)?/g, "$1");

/** Returns a copy that is safe for any log service. */
export function redact(value: unknown, depth = 0): unknown {
	if (typeof value === "string") return removeQueries(value);
	if (typeof value === "bigint") return String(value);
	if (typeof value === "function" || typeof value === "symbol") return undefined;
	if (typeof value !== "object" || value === null) return value;
	if (depth > 6) return "…";
	if (value instanceof Date)
		return Number.isNaN(value.getTime()) ? "Invalid Date" : value.toISOString();
	if (value instanceof Error) return redactError(value);
	if (Array.isArray(value)) return value.map((item) => redact(item, depth + 1));
	return Object.fromEntries(
		Object.entries(value)
			.filter(([name]) => !isSecret(name))
			.map(([name, item]) => [name, redact(item, depth + 1)]),
	);
}

/** An error of the GraphQL client contains the service's whole response, so only these four fields are kept. */
function redactError(error: Error) {
	const { status, statusCode } = error as { status?: unknown; statusCode?: unknown };
	const statusNumber = typeof status === "number" ? status : statusCode;
	return {
		name: error.name,
		message: removeQueries(error.message),
		stack: error.stack && removeQueries(error.stack),
		...(typeof statusNumber === "number" && { status: statusNumber }),
	};
}
