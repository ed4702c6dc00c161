type Save<Values, Result> = (
	changes: Partial<Values>,
	before: Partial<Values>,
	values: Values,
) => Promise<Result>;

/**
 * The `onSubmit` of a form for a record that exists: others work on it too, so only what was changed goes out,
 * and nothing where nothing was.
 */
export const sendChanges =
	<Values extends object, Result>(save: Save<Values, Result>) =>
	async (
		values: Values,
		changes: Partial<Values>,
		before: Partial<Values>,
	): Promise<Result | undefined> => {
		const changed = Object.entries(changes).map(([name, value]) => {
			// A cleared text field holds nothing, which would leave the old text.
			const isCleared = value === undefined && typeof before[name as keyof Values] === "string";
			return [name, isCleared ? "" : value];
		});
		return changed.length ? save(Object.fromEntries(changed), before, values) : undefined;
	};
