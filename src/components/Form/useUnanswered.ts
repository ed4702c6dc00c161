import isEqual from "fast-deep-equal";
import { useRef, useState } from "react";
import type { FieldValues } from "react-hook-form";
import { notSent } from "@/graphql/submit";
import { CHANGE_UNCONFIRMED, type FormProps, UNCONFIRMED } from "@/tessaline";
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

interface Sent<Values> {
	sent: Partial<Values>;
	/** What all fields held before. */
	before: Partial<Values>;
	/** Left out where it can't arrive any more: the service has stumbled over it. */
	at?: number;
}

/** Those of all forms that may still arrive. */
let lost: Sent<FieldValues>[] = [];
const findLost = () => lost.filter(({ at = 0 }) => at > Date.now() - times.arrival);

const pick = <Values extends FieldValues>(values: Partial<Values>, names: string[]) =>
	Object.fromEntries(names.map((name) => [name, values[name]])) as Partial<Values>;

/**
 * Remembers what a form's saves without an answer have sent. The record may hold it, so the next save says all of
 * it anew: whoever takes it back has changed nothing otherwise. It waits until they can't arrive any more, unless it
 * says the same, since what it is built upon is read first.
 */
export function useUnanswered<Values extends FieldValues, Result>(
	onSubmit: FormProps<Values, Result>["onSubmit"],
) {
	const unanswered = useRef<Sent<Values>[]>([]);
	// Whoever leaves a form and opens it again may find there what the record held before.
	const [lostBefore] = useState(findLost);
	const submit: typeof onSubmit = async (values, changes, before) => {
		const earlier = unanswered.current.length
			? unanswered.current
			: (lostBefore.filter((one) => isEqual(one.before, before)) as Sent<Values>[]);
		const names = Object.keys({ ...earlier.at(-1)?.sent, ...changes });
		const sent = pick<Values>(values, names);
		let began = before;
		for (const one of earlier)
			began = unlike(values, began, { ...began, ...one.sent }) as Partial<Values>;
		const last = earlier.findLast((one) => one.at && !isEqual(one.sent, sent));
		if (last?.at && !isDeviceOnline()) throw notSent();
		if (last?.at) await arrivalOf(last.at);
		const at = Date.now();
		try {
			const result = await onSubmit(values, sent, began);
			unanswered.current = [];
			return result;
		} catch (error) {
			const { networkErrors = "", sentAt = at } = (error ?? {}) as Lost;
			const mayArrive = [UNCONFIRMED, CHANGE_UNCONFIRMED].includes(networkErrors);
			if (mayArrive || outcomeOf(error) === "failed") {
				const one = { sent, before, at: mayArrive ? sentAt : undefined };
				unanswered.current = [...earlier, one];
				lost = [...findLost(), one];
			}
			throw error;
		}
	};
	return {
		submit,
		/** What arrives of them later isn't news: it would take the place of what was typed since. */
		withoutOwn<Known extends object | undefined>(initialValues: Known): Known {
			const last = unanswered.current.at(-1);
			if (!last || !initialValues) return initialValues;
			return { ...initialValues, ...pick(last.before, Object.keys(last.sent)) };
		},
	};
}
