/** Fields whose values no log may ever hold, compared word by word: "accessToken" goes, "keyboard" stays. */
const SECRET = new Set(["token", "secret", "password", "pin", "key", "authorization"]);
const MANY = new Set([...SECRET].map((word) => `${word}s`));

const words = (name: string) =>
	name
		.replace(/([a-z\d])([A-Z])/g, "$1 $2")
		.replace(/([A-Z]+)([A-Z][a-z])/g, "$1 $2")
		.toLowerCase()
		.split(/[^a-z\d]+/);

const isSecret = (name: string) => words(name).some((word) => SECRET.has(word) || MANY.has(word));

/**
 * Addresses carry tokens and people's search words behind the "?". It begins to read at the "://", and reads nothing
 * twice: a text may be very long.
 */
const cutAddresses = (text: string) =>
	text.replace(/(:\/\/[^\s?#"'<>]*)(?:[?#][^\s"'<>]*)?/g, "$1");

/** A copy that any log service may see. */
export function redact(value: unknown, depth = 0): unknown {
	if (typeof value === "string") return cutAddresses(value);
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

/** An error of the GraphQL client carries the whole answer of the service, so only these four pass. */
function redactError(error: Error) {
	const { status, statusCode } = error as { status?: unknown; statusCode?: unknown };
	const number = typeof status === "number" ? status : statusCode;
	return {
		name: error.name,
		message: cutAddresses(error.message),
		stack: error.stack && cutAddresses(error.stack),
		...(typeof number === "number" && { status: number }),
	};
}
