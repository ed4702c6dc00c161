/** Whether two names are the same, as a user would say. */
export const isSameName = (one: string, other: string): boolean =>
	one.trim().toLowerCase() === other.trim().toLowerCase();
