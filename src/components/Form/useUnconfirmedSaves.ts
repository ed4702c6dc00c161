import { useRef, useState } from "react";
import type { FieldValues } from "react-hook-form";
import { saveOutcomeOf } from "@/graphql/submit";
import { type FormProps, getChangesSince, isSameInput } from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { outcomeOf } from "@/utils/network";
import { requestTimings } from "@/utils/unconfirmedRequests";

/** The entries of a list or the properties of an object, by their keys. */
type ValueParts = Record<string, unknown>;

/** Identifies an entry of a list by its id or text, or else by its position. */
function keyOfEntry(entry: unknown, index: number): string | number {
	if (typeof entry === "string") return entry;
	const { id, customFieldConfiguration } = (entry ?? {}) as Partial<
		CustomFieldValue & { id: string }
	>;
	return customFieldConfiguration?.id ?? id ?? index;
}

function splitValue(value: unknown): ValueParts | undefined {
	if (Array.isArray(value)) {
		return Object.fromEntries(value.map((entry, index) => [keyOfEntry(entry, index), entry]));
	}
	return value?.constructor === Object ? (value as ValueParts) : undefined;
}

/**
 * The record holds either `valueBefore` or `sentValue`. Returns a baseline that differs from `currentValue` wherever one
 * of them does, so that the diff covers both.
 */
function findBaseline(currentValue: unknown, valueBefore: unknown, sentValue: unknown): unknown {
	const currentParts = splitValue(currentValue);
	const partsBefore = splitValue(valueBefore);
	const sentParts = splitValue(sentValue);
	if (!currentParts || !partsBefore || !sentParts) {
		return isSameInput(currentValue, valueBefore) ? sentValue : valueBefore;
	}
	const baselineParts = Object.keys({ ...partsBefore, ...sentParts }).map(
		(key) => [key, findBaseline(currentParts[key], partsBefore[key], sentParts[key])] as const,
	);
	if (!Array.isArray(currentValue)) return Object.fromEntries(baselineParts);
	return baselineParts.map(([, entry]) => entry).filter((entry) => entry !== undefined);
}

interface UnconfirmedSave {
	changes: FieldValues;
	/** When the save was given up. Undefined if the service failed on it, so that it can't arrive later. */
	lostAt?: number;
}

/** By the id of the record and the names of the form's fields, for a form that is opened again. */
const unconfirmedSavesByForm = new Map<string, readonly UnconfirmedSave[]>();

/** The values of the fields that `changes` contains. */
function pickChangedFields<Values extends FieldValues>(
	values: Partial<Values>,
	changes: FieldValues,
): Partial<Values> {
	const fields = Object.keys(changes).map((name) => [name, values[name]]);
	return Object.fromEntries(fields);
}

/**
 * Remembers the changes of saves that got no answer. The record may or may not hold them, so the next save is compared
 * with both states: the user may have undone such a change. (`submitChange` makes it wait until the earlier one can't
 * arrive any more.) With a `record`, a reopened form continues with its earlier unconfirmed saves.
 */
export function useUnconfirmedSaves<Values extends FieldValues, Result>({
	record,
	fieldGroups,
	onSubmit,
}: Pick<FormProps<Values, Result>, "fieldGroups" | "onSubmit"> & { record?: string }) {
	const [openedAt] = useState(Date.now);
	const unconfirmedSaves = useRef<readonly UnconfirmedSave[]>(undefined);
	/** The original values of the fields whose changes are unconfirmed. */
	const originalValues = useRef<Partial<Values>>(undefined);

	/** The saves of this form, or those that it sent before it was opened again, if they can still arrive. */
	function readUnconfirmedSaves(formKey: string): readonly UnconfirmedSave[] {
		if (unconfirmedSaves.current) return unconfirmedSaves.current;
		const earliestArriving = openedAt - requestTimings.maxArrivalMs;
		const savesBefore = unconfirmedSavesByForm.get(formKey) ?? [];
		return savesBefore.filter(({ lostAt = 0 }) => lostAt > earliestArriving);
	}

	function remember(
		formKey: string,
		saves: readonly UnconfirmedSave[],
		valuesBefore?: Partial<Values>,
	): void {
		unconfirmedSaves.current = saves;
		originalValues.current = valuesBefore;
		if (record) unconfirmedSavesByForm.set(formKey, saves);
	}

	const submit: typeof onSubmit = async (values, _changes, valuesBefore) => {
		const formKey = `${record} ${Object.keys(values)}`;
		const earlierSaves = readUnconfirmedSaves(formKey);
		let baseline = valuesBefore;
		for (const save of earlierSaves) {
			const valuesSent = { ...baseline, ...save.changes };
			baseline = findBaseline(values, baseline, valuesSent) as Partial<Values>;
		}
		const changes = getChangesSince(baseline, values, fieldGroups);
		try {
			const result = await onSubmit(values, changes, baseline);
			remember(formKey, []);
			return result;
		} catch (error) {
			const outcome = saveOutcomeOf(error);
			const isLost = outcome === "unconfirmed" || outcome === "changeUnconfirmed";
			if (isLost || outcomeOf(error) === "failed") {
				const save = { changes, lostAt: isLost ? Date.now() : undefined };
				remember(formKey, [...earlierSaves, save], pickChangedFields(valuesBefore, changes));
			}
			throw error;
		}
	};
	return {
		submit,
		/** Restores the original values of unconfirmed fields: a late save must not replace what was typed since. */
		withOriginalValues: <InitialValues extends object | undefined>(
			initialValues: InitialValues,
		): InitialValues => initialValues && { ...initialValues, ...originalValues.current },
	};
}
