import type { Fields } from "./types";

const SECRET_NAMES = /token|password|secret|authorization|^pin$/i;

/** The value for the log, without the secrets that it contains. */
export function hideSecrets(value: unknown): unknown {
	if (Array.isArray(value)) return value.map(hideSecrets);
	if (value === null || typeof value !== "object") return value;
	const entries = Object.entries(value).map(([name, content]) => [
		name,
		SECRET_NAMES.test(name) ? "(hidden)" : hideSecrets(content),
	]);
	return Object.fromEntries(entries);
}

export const headersWithoutSecrets = (headers: Fields) =>
	Object.fromEntries(Object.entries(headers).filter(([name]) => !SECRET_NAMES.test(name)));
