import isEqual from "fast-deep-equal";
import { useRef, useState } from "react";
import type { FieldValues } from "react-hook-form";
import { notSent } from "@/graphql/submit";
import { CHANGE_UNCONFIRMED, changesSince, type FormProps, UNCONFIRMED } from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { arrivalOf, times } from "@/utils/sentOnce";

type Parts = Record<string, unknown>;

/** How a save fails without an answer. What it was built upon may have been read for a while first. */
interface Lost {
	networkErrors?: string;
	sentAt?: number;
}

/** Entries of a list go by what tells one from another. */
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
 * The record held `before` or `sent`, nobody knows which. Answers it so that each part of `now` differs from it
 * that differs from one of the two: whatever is sent by that comparison is right for both.
 */
function unlike(now: unknown, before: unknown, sent: unknown): unknown {
	const [held, first, second] = [now, before, sent].map(partsOf);
	if (!held || !first || !second) return isEqual(now, before) ? sent : before;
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
	/** Left out where it can't arrive any more: the service has stumbled over it. */
	at?: number;
}

/** The saves without an answer, by the record and the fields of their form. */
const lost = new Map<string, readonly Sent[]>();

const pick = <Values extends FieldValues>(values: Partial<Values>, like: FieldValues) =>
	Object.fromEntries(Object.keys(like).map((name) => [name, values[name]])) as Partial<Values>;

/**
 * Remembers what a form's saves without an answer have sent. The record may hold it, so the next save compares with
 * both: whoever takes it back has changed nothing otherwise. It waits until they can't arrive any more, unless it
 * says the same, since what it is built upon is read first. A form with a `record` goes on with those of an earlier
 * one for the same record, which may find there what it held before.
 */
export function useUnanswered<Values extends FieldValues, Result>({
	record,
	together,
	onSubmit,
}: Pick<FormProps<Values, Result>, "together" | "onSubmit"> & { record?: string }) {
	const [openedAt] = useState(Date.now);
	const unanswered = useRef<readonly Sent[]>(undefined);
	/** What the fields that this form has sent held before. */
	const held = useRef<Partial<Values>>(undefined);
	const submit: typeof onSubmit = async (values, _, before) => {
		const form = `${record} ${Object.keys(values)}`;
		const isLeft = ({ at = 0 }: Sent) => at > openedAt - times.arrival;
		const earlier = unanswered.current ?? lost.get(form)?.filter(isLeft) ?? [];
		const remember = (saves: readonly Sent[], fields?: Partial<Values>) => {
			unanswered.current = saves;
			held.current = fields;
			if (record) lost.set(form, saves);
		};
		let began = before;
		for (const { changes } of earlier)
			began = unlike(values, began, { ...began, ...changes }) as Partial<Values>;
		const changes = changesSince(began, values, together);
		const last = earlier.findLast(
			(one) => one.at && !isEqual(one.changes, pick(values, one.changes)),
		);
		if (last?.at && !isDeviceOnline()) throw notSent();
		if (last?.at) await arrivalOf(last.at);
		const at = Date.now();
		try {
			const result = await onSubmit(values, changes, began);
			remember([]);
			return result;
		} catch (error) {
			const { networkErrors = "", sentAt = at } = (error ?? {}) as Lost;
			const mayArrive = [UNCONFIRMED, CHANGE_UNCONFIRMED].includes(networkErrors);
			if (mayArrive || outcomeOf(error) === "failed") {
				const sent = { changes, at: mayArrive ? sentAt : undefined };
				remember([...earlier, sent], pick(before, changes));
			}
			throw error;
		}
	};
	return {
		submit,
		/** What arrives of them later isn't news: it would take the place of what was typed since. */
		withoutOwn: <Known extends object | undefined>(initialValues: Known): Known =>
			initialValues && { ...initialValues, ...held.current },
	};
}
