import { useSyncExternalStore } from "react";
import { useFormContext } from "react-hook-form";
import { createListeners } from "@/utils/listeners";

export interface SelectionState {
	/** The id of the selected record, while it is being fetched. */
	loadingId?: string;
	/** The error of the last selection. */
	error?: Error;
}

/** The selection in one form field. Several parts of a form may set the same field; only the latest selection counts. */
function createFieldSelection() {
	let state: SelectionState = {};
	const { subscribe, notify } = createListeners();
	return {
		/** The error message if the form is saved without a record. */
		requiredMessage: undefined as string | undefined,
		getState: () => state,
		setState(newState: SelectionState) {
			state = newState;
			notify();
		},
		listen: subscribe,
	};
}
type FieldSelection = ReturnType<typeof createFieldSelection>;

const selectionsByForm = new WeakMap<object, Map<string, FieldSelection>>();

/** `form` is the form's `control`. */
export function getFieldSelection(form: object, fieldName: string): FieldSelection {
	const selections = selectionsByForm.get(form) ?? new Map<string, FieldSelection>();
	selectionsByForm.set(form, selections);
	const selection = selections.get(fieldName) ?? createFieldSelection();
	selections.set(fieldName, selection);
	return selection;
}

/** Whether this field's selected record is still loading. The field is empty meanwhile. */
export function useIsSelectionLoading(fieldName: string): boolean {
	const { control } = useFormContext();
	const selection = getFieldSelection(control, fieldName);
	const { loadingId } = useSyncExternalStore(selection.listen, selection.getState);
	return Boolean(loadingId);
}
