interface Saved {
	id: string;
	text: string;
}

/**
 * Which of the saved numbers or addresses those in a form are by now, however they were corrected since they
 * were sent: the ones that read the same, and else those that were sent in their place. None for a new one.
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
