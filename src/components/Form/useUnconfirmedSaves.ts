import { useRef, useState } from "react";
import type { FieldValues } from "react-hook-form";
import { saveOutcomeOf } from "@/graphql/submit";
import { type FormProps, getChangesSince, isSameInput } from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { outcomeOf } from "@/utils/network";
import { requestTimings } from "@/utils/unconfirmedRequests";

type Parts = Record<string, unknown>;

/** Identifies an entry of a list by its id or text, or else by its position. */
const nameOf = (entry: unknown, place: number): string | number => {
	const { id, customFieldConfiguration } = (entry ?? {}) as Partial<
		CustomFieldValue & { id: string }
	>;
	return typeof entry === "string" ? entry : (customFieldConfiguration?.id ?? id ?? place);
};

function partsOf(value: unknown): Parts | undefined {
	if (Array.isArray(value))
		return Object.fromEntries(value.map((entry, place) => [nameOf(entry, place), entry]));
	return value?.constructor === Object ? (value as Parts) : undefined;
}

/**
 * The record holds either `before` or `sent`. Returns a baseline that differs from `now` wherever `before` or `sent`
 * does, so that the diff covers both.
 */
function unlike(now: unknown, before: unknown, sent: unknown): unknown {
	const [held, first, second] = [now, before, sent].map(partsOf);
	if (!held || !first || !second) return isSameInput(now, before) ? sent : before;
	const parts = Object.keys({ ...first, ...second }).map((name) => [
		name,
		unlike(held[name], first[name], second[name]),
	]);
	return Array.isArray(now)
		? parts.flatMap(([, part]) => (part === undefined ? [] : [part]))
		: Object.fromEntries(parts);
}

interface Sent {
	changes: FieldValues;
	/** When the save was given up. Undefined if the service failed on it, so that it can't arrive later. */
	lostAt?: number;
}

/** The saves without an answer, by the id of the record and the names of the form's fields. */
const lost = new Map<string, readonly Sent[]>();

const pick = <Values extends FieldValues>(values: Partial<Values>, like: FieldValues) =>
	Object.fromEntries(Object.keys(like).map((name) => [name, values[name]])) as Partial<Values>;

/**
 * Remembers the changes of saves that got no answer. The record may or may not hold them, so the next save is compared
 * with both states: the user may have undone such a change. (`submitChange` makes it wait until the earlier one can't
 * arrive any more.) With a `record`, a reopened form continues with its earlier unanswered saves.
 */
export function useUnconfirmedSaves<Values extends FieldValues, Result>({
	record,
	fieldGroups,
	onSubmit,
}: Pick<FormProps<Values, Result>, "fieldGroups" | "onSubmit"> & { record?: string }) {
	const [openedAt] = useState(Date.now);
	const unanswered = useRef<readonly Sent[]>(undefined);
	/** The original values of the fields that were sent without an answer. */
	const held = useRef<Partial<Values>>(undefined);
	const submit: typeof onSubmit = async (values, _, before) => {
		const form = `${record} ${Object.keys(values)}`;
		const mayArrive = ({ lostAt = 0 }: Sent) => lostAt > openedAt - requestTimings.maxArrivalMs;
		const earlier = unanswered.current ?? lost.get(form)?.filter(mayArrive) ?? [];
		const remember = (saves: readonly Sent[], fields?: Partial<Values>) => {
			unanswered.current = saves;
			held.current = fields;
			if (record) lost.set(form, saves);
		};
		let began = before;
		for (const { changes } of earlier)
			began = unlike(values, began, { ...began, ...changes }) as Partial<Values>;
		const changes = getChangesSince(began, values, fieldGroups);
		try {
			const result = await onSubmit(values, changes, began);
			remember([]);
			return result;
		} catch (error) {
			const outcome = saveOutcomeOf(error);
			const isLost = outcome === "unconfirmed" || outcome === "changeUnconfirmed";
			if (isLost || outcomeOf(error) === "failed") {
				const sent = { changes, lostAt: isLost ? Date.now() : undefined };
				remember([...earlier, sent], pick(before, changes));
			}
			throw error;
		}
	};
	return {
		submit,
		/** Restores the original values of unanswered fields: a late save must not replace what was typed since. */
		withOriginalValues: <Known extends object | undefined>(initialValues: Known): Known =>
			initialValues && { ...initialValues, ...held.current },
	};
}
