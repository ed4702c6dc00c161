import { useCallback, useLayoutEffect, useSyncExternalStore } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { setDefaultValues, useFormController } from "@/tessaline";
import { createListeners } from "@/utils/listeners";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

interface Picking {
	/** The id of the record that is loading. */
	id?: string;
	error?: Error;
}

/** One field's selection. Several parts of a form may set the same field; only the latest selection counts. */
function createPicking() {
	let state: Picking = {};
	const { listen, notify } = createListeners();
	return {
		/** The error message if the form is saved without a record. */
		required: undefined as string | undefined,
		read: () => state,
		write(next: Picking) {
			state = next;
			notify();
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

/** Whether this field's selected record is still loading. The field is empty meanwhile. */
export function useIsPicking(name: string): boolean {
	const picking = pickingOf(useFormContext().control, name);
	return Boolean(useSyncExternalStore(picking.listen, picking.read).id);
}

interface PickedRecord<Value> {
	name: string;
	/** The error message if the form is saved without a record. */
	required?: string;
	/** Rejects if there is no such record. */
	fetchById: (id: string) => Promise<Value>;
}

/**
 * A form field that holds a whole record, selected by id. While the record is loading the field is empty, so that the
 * previous one can't be saved instead.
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
	// The form only knows the rules of the part that was rendered last, so all parts give it the same one.
	useLayoutEffect(() => {
		if (!required) return;
		picking.required = required;
		return () => {
			picking.required = undefined;
		};
	}, [picking, required]);
	const { field, error: invalid } = useFormController({
		name,
		validations: {
			validate: (held) =>
				picking.read().id
					? formatMessage(messages.stillLoading)
					: Boolean(held) || picking.required,
		},
	});
	const latest = useLatest(fetchById);

	/**
	 * Sets or clears the record, and cancels a running selection. A default value doesn't count as a change by the user.
	 * An empty field holds null: for undefined, it would show its first record again.
	 */
	const put = useCallback(
		(value: Value | undefined, isDefault = false, failure?: Error) => {
			picking.write({ error: failure });
			if (isDefault) setDefaultValues(control, { [name]: value });
			setValue(name, value ?? null, { shouldDirty: true });
			if (value) clearErrors(name);
		},
		[picking, name, setValue, clearErrors, control],
	);
	const pick = useCallback(
		async (id: string, isDefault = false): Promise<void> => {
			if (id && getValues(name)?.id === id) return;
			const own: Picking = { id: id || " " };
			picking.write(own);
			setValue(name, null, { shouldDirty: true });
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
	// While a record is loading, the message is to wait, not that nothing is selected.
	const refusal =
		invalid?.message && loadingId ? formatMessage(messages.stillLoading) : invalid?.message;
	return {
		value,
		pick,
		put,
		loadingId,
		/** The error of the last selection. */
		failure: error,
		error: error ?? (refusal ? new Error(refusal) : undefined),
	};
}
