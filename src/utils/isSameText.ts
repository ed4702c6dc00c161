/** Compares a typed text with the service's, which is trimmed, and null if it is empty. */
export const isSameText = (
	one: string | null | undefined,
	other: string | null | undefined,
): boolean => (one?.trim() ?? "") === (other?.trim() ?? "");
