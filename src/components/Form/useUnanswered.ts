import isEqual from "fast-deep-equal";
import { useRef } from "react";
import type { FieldValues } from "react-hook-form";
import { CHANGE_UNCONFIRMED, type FormProps, UNCONFIRMED } from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { outcomeOf } from "@/utils/network";
import { arrivalOf } from "@/utils/sentOnce";

type Parts = Record<string, unknown>;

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

const isUnconfirmed = (error: unknown) =>
	[UNCONFIRMED, CHANGE_UNCONFIRMED].includes(
		(error as { networkErrors?: string } | null)?.networkErrors ?? "",
	);

/**
 * Remembers what a form's saves without an answer have sent. The record may hold it, so the next save says all of
 * it anew: whoever takes it back has changed nothing otherwise. It waits until they can't arrive any more, unless it
 * says the same, since what it is built upon is read first.
 */
export function useUnanswered<Values extends FieldValues, Result>(
	onSubmit: FormProps<Values, Result>["onSubmit"],
): typeof onSubmit {
	/** Without a time what can't arrive any more: the service has stumbled over it. */
	const unanswered = useRef<{ sent: Partial<Values>; at?: number }[]>([]);
	return async (values, changes, before) => {
		const earlier = unanswered.current;
		const names = new Set([changes, ...earlier.map(({ sent }) => sent)].flatMap(Object.keys));
		const all = Object.fromEntries([...names].map((name) => [name, values[name]]));
		const sent = all as Partial<Values>;
		let began = before;
		for (const one of earlier)
			began = unlike(values, began, { ...began, ...one.sent }) as Partial<Values>;
		const last = earlier.findLast((one) => one.at && !isEqual(one.sent, sent));
		if (last?.at) await arrivalOf(last.at);
		const at = Date.now();
		try {
			const result = await onSubmit(values, sent, began);
			unanswered.current = [];
			return result;
		} catch (error) {
			if (isUnconfirmed(error)) unanswered.current = [...earlier, { sent, at }];
			else if (outcomeOf(error) === "failed") unanswered.current = [...earlier, { sent }];
			throw error;
		}
	};
}
