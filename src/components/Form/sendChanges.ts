interface ChangedForm<Values> {
	/** Only the fields that the user has changed. */
	changes: Partial<Values>;
	/** The form's initial values. */
	valuesBefore: Partial<Values>;
	/** The current values of all fields. */
	values: Values;
}

/**
 * The `onSubmit` of a form for an existing record. It sends only the changed fields, since other users edit the record
 * too, and nothing if no field was changed.
 */
export const sendChanges =
	<Values extends object, Result>(save: (form: ChangedForm<Values>) => Promise<Result>) =>
	async (
		values: Values,
		changes: Partial<Values>,
		valuesBefore: Partial<Values>,
	): Promise<Result | undefined> => {
		const changedFields = Object.entries(changes).map(([name, value]) => {
			// A cleared text field is undefined, which would leave the old text at the service.
			const isCleared =
				value === undefined && typeof valuesBefore[name as keyof Values] === "string";
			return [name, isCleared ? "" : value];
		});
		if (changedFields.length === 0) return undefined;
		return save({ changes: Object.fromEntries(changedFields), valuesBefore, values });
	};
