/** Splits a full name into its first word and the rest. */
export function parseName(fullName: string): { firstName: string; lastName: string } {
	const [firstName = "", ...rest] = fullName.trim().split(/\s+/);
	return { firstName, lastName: rest.join(" ") };
}
