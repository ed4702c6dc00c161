import { useCallback, useSyncExternalStore } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { beginWith, useFormController } from "@/tessaline";
import { createListeners } from "@/utils/listeners";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

interface Picking {
	/** Whose record is on its way. */
	id?: string;
	error?: Error;
}

/** What is under way for one field. Several parts of a form fill the same one, and only the newest pick counts. */
function createPicking() {
	let state: Picking = {};
	const { listen, tell } = createListeners();
	return {
		read: () => state,
		write(next: Picking) {
			state = next;
			tell();
		},
		listen,
	};
}

const forms = new WeakMap<object, Map<string, ReturnType<typeof createPicking>>>();

function pickingOf(form: object, name: string) {
	const fields = forms.get(form) ?? new Map<string, ReturnType<typeof createPicking>>();
	forms.set(form, fields);
	const picking = fields.get(name) ?? createPicking();
	fields.set(name, picking);
	return picking;
}

/** Whether what was chosen for this field is still on its way. Meanwhile the field is empty. */
export function useIsPicking(name: string): boolean {
	const picking = pickingOf(useFormContext().control, name);
	return Boolean(useSyncExternalStore(picking.listen, picking.read).id);
}

interface PickedRecord<Value> {
	name: string;
	/** The text for a form that is saved without one. */
	required?: string;
	/** Throws where there is none. */
	fetchById: (id: string) => Promise<Value>;
}

/**
 * A form's field that holds a whole record, chosen by its id. Until the record is there the field is empty:
 * the one before it must not be saved in its place.
 */
export function usePickedRecord<Value extends { id: string }>({
	name,
	required,
	fetchById,
}: PickedRecord<Value>) {
	const { formatMessage } = useIntl();
	const { control, setValue, getValues, clearErrors } = useFormContext();
	const picking = pickingOf(control, name);
	const { id: loadingId, error } = useSyncExternalStore(picking.listen, picking.read);
	const { field, error: invalid } = useFormController({
		name,
		validations: {
			validate: () => !picking.read().id || formatMessage(messages.stillLoading),
			// Another part of the form may have asked for it.
			...(required && { required }),
		},
	});
	const latest = useLatest(fetchById);

	/**
	 * Puts a record in, or takes it out; what was on its way is no longer wanted. What the form fills in by
	 * itself is no change that anyone would lose.
	 */
	const put = useCallback(
		(value: Value | undefined, isDefault = false, failure?: Error) => {
			picking.write({ error: failure });
			if (isDefault) beginWith(control, { [name]: value });
			setValue(name, value, { shouldDirty: true });
			if (value) clearErrors(name);
		},
		[picking, name, setValue, clearErrors, control],
	);
	const pick = useCallback(
		async (id: string, isDefault = false): Promise<void> => {
			if (id && getValues(name)?.id === id) return;
			const own: Picking = { id: id || " " };
			picking.write(own);
			setValue(name, undefined, { shouldDirty: true });
			clearErrors(name);
			const { value, failure } = await latest.current(id).then(
				(value) => ({ value, failure: undefined }),
				(failure: Error) => ({ value: undefined, failure }),
			);
			if (picking.read() === own) put(value, isDefault, failure);
		},
		[picking, name, setValue, getValues, clearErrors, put],
	);
	const value: Value | undefined = field.value ?? undefined;
	// Whoever saves meanwhile is told to wait, and not that he has chosen nobody.
	const refusal =
		invalid?.message && loadingId ? formatMessage(messages.stillLoading) : invalid?.message;
	return {
		value,
		pick,
		put,
		loadingId,
		/** Of the last pick. */
		failure: error,
		error: error ?? (refusal ? new Error(refusal) : undefined),
	};
}
