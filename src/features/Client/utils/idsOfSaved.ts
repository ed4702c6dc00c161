interface Saved {
	id: string;
	text: string;
}

/**
 * Finds the saved id of each typed number or address, even if it was corrected since it was sent: the saved one that
 * reads the same, else the one sent in its place. Undefined for a new one.
 */
export function idsOfSaved(
	typed: readonly string[],
	sent: readonly string[],
	saved: readonly Saved[],
): (string | undefined)[] {
	const left = [...saved];
	const take = (text: string | undefined) => {
		const at = left.findIndex((one) => one.text === text);
		return at < 0 ? undefined : left.splice(at, 1)[0]?.id;
	};
	const unchanged = typed.map(take);
	return unchanged.map((id, at) => id ?? take(sent[at]));
}
