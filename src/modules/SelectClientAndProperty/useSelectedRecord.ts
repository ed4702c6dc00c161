import { useCallback, useLayoutEffect, useSyncExternalStore } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { setDefaultValues, useFormController } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { getFieldSelection, type SelectionState } from "./fieldSelections";
import { messages } from "./messages";

interface SelectedRecordOptions<Value> {
	/** The form field's name. */
	name: string;
	/** The error message if the form is saved without a record. */
	required?: string;
	/** Rejects if there is no such record. */
	fetchById: (id: string) => Promise<Value>;
}

interface SetRecordOptions {
	/** A default value doesn't count as a change by the user. */
	isDefault?: boolean;
	/** Why the selected record couldn't be fetched. */
	error?: Error;
}

/**
 * A form field that holds a whole record, selected by id. While the record is loading the field is empty, so that the
 * previous one can't be saved instead.
 */
export function useSelectedRecord<Value extends { id: string }>({
	name,
	required,
	fetchById,
}: SelectedRecordOptions<Value>) {
	const { formatMessage } = useIntl();
	const { control, setValue, getValues, clearErrors } = useFormContext();
	const selection = getFieldSelection(control, name);
	const { loadingId, error: selectionError } = useSyncExternalStore(
		selection.listen,
		selection.getState,
	);
	// The form only knows the rules of the part that was rendered last, so all parts give it the same one.
	useLayoutEffect(() => {
		if (!required) return;
		selection.requiredMessage = required;
		return () => {
			selection.requiredMessage = undefined;
		};
	}, [selection, required]);
	const { field, error: fieldError } = useFormController({
		name,
		validations: {
			validate(value) {
				if (selection.getState().loadingId) return formatMessage(messages.stillLoading);
				return Boolean(value) || selection.requiredMessage;
			},
		},
	});
	const fetchByIdRef = useLatest(fetchById);

	/**
	 * Sets or clears the record, and cancels a running selection. An empty field holds null: for undefined, it would show
	 * its first record again.
	 */
	const setRecord = useCallback(
		(record: Value | undefined, { isDefault = false, error }: SetRecordOptions = {}) => {
			selection.setState({ error });
			if (isDefault) setDefaultValues(control, { [name]: record });
			setValue(name, record ?? null, { shouldDirty: true });
			if (record) clearErrors(name);
		},
		[selection, name, setValue, clearErrors, control],
	);
	const selectById = useCallback(
		async (id: string, isDefault = false): Promise<void> => {
			if (id && getValues(name)?.id === id) return;
			// An empty id, which no record has, also counts as loading until the fetch fails.
			const ownState: SelectionState = { loadingId: id || " " };
			selection.setState(ownState);
			setValue(name, null, { shouldDirty: true });
			clearErrors(name);
			const isLatest = () => selection.getState() === ownState;
			await fetchByIdRef.current(id).then(
				(record) => {
					if (isLatest()) setRecord(record, { isDefault });
				},
				(error: Error) => {
					if (isLatest()) setRecord(undefined, { isDefault, error });
				},
			);
		},
		[selection, name, setValue, getValues, clearErrors, setRecord],
	);

	const fieldMessage = fieldError?.message;
	// While a record is loading, the message is to wait, not that nothing is selected.
	const visibleMessage =
		fieldMessage && loadingId ? formatMessage(messages.stillLoading) : fieldMessage;
	const visibleFieldError = visibleMessage ? new Error(visibleMessage) : undefined;
	const record: Value | undefined = field.value ?? undefined;
	return {
		record,
		selectById,
		setRecord,
		loadingId,
		selectionError,
		/** The error to show: of the last selection, or of the form's validation. */
		error: selectionError ?? visibleFieldError,
	};
}
