import type { RefObject } from "react";
import { notSent } from "@/graphql/submit";
import { writeDraftNow } from "@/providers/LocalCache";
import { type FormHandle, PHONE_FULL } from "@/tessaline";
import { traces } from "@/utils/storage";

/** What was sent, and nobody knows what became of it. */
export interface Attempt {
	input: unknown;
	/** By the service's clock, as its records are dated. */
	sentAt: Date;
	/** By the phone's, in milliseconds. */
	at?: number;
	/** What was there before, where the records don't say when they were made. */
	before?: readonly string[];
	/** It changed a record that an earlier one had made. */
	isChange?: boolean;
	/** Another form or another run of the app has sent it. */
	isFromBefore?: boolean;
}

/** Where the attempts to make a record are kept until one of them has an answer. */
export interface Attempts {
	read: () => readonly Attempt[];
	/** `isSaved`: the record is there, and what was typed for it needs no other try. */
	write: (attempts: readonly Attempt[], isSaved?: boolean) => void;
}

/** Whether the same was sent, also when one of them comes from the phone's store. */
export const isSame = (one: unknown, other: unknown): boolean =>
	JSON.stringify(one) === JSON.stringify(other);

/** Whether the service holds a text as it was typed: it takes off what surrounds it, and knows no empty one. */
export const isSameText = (one: string | null | undefined, other: string | null | undefined) =>
	(one?.trim() ?? "") === (other?.trim() ?? "");

const letters = (text: string | null | undefined) => [...(text ?? "").trim().toLowerCase()];
const countSame = (one: string[], other: string[]) => {
	const at = one.findIndex((letter, place) => letter !== other[place]);
	return at < 0 ? one.length : at;
};

/** Whether a text was corrected, and not typed over: half of the shorter one stands at the ends of both. */
export function isCorrection(sent?: string | null, typed?: string | null): boolean {
	const [before, after] = [letters(sent), letters(typed)];
	const same = countSame(before, after) + countSame(before.toReversed(), after.toReversed());
	return 2 * same >= Math.min(before.length, after.length);
}

export function attemptsInMemory(): Attempts {
	let held: readonly Attempt[] = [];
	return {
		read: () => held,
		write(attempts) {
			held = attempts;
		},
	};
}

/** In a field of the form, whose draft then still knows them when the app was ended before the answer came. */
export const attemptsInForm = (
	// biome-ignore lint/suspicious/noExplicitAny: whatever else the form holds
	form: RefObject<FormHandle<any> | null>,
	field: string,
): Attempts => ({
	read: () => form.current?.getValues(field) ?? [],
	write(attempts, isSaved) {
		// A form that was sent as it opened has something to lose as well.
		form.current?.setValue(field, isSaved ? [] : attempts, { shouldDirty: true });
		// The end of a save removes the draft: one that had forgotten them first would be saved again.
		if (!isSaved) writeDraftNow();
	},
});

/**
 * On the phone under a name, for what no form's draft remembers: each person's own, also after a logout.
 * `keep` leaves out what isn't needed to find the record. Nothing is sent when the phone can't keep it.
 */
export function attemptsOnPhone<Input>(
	name: string,
	keep: (input: Input) => unknown = (input) => input,
): Attempts {
	/** Those of this run of the app, whole. */
	const own = new Map<number | undefined, Attempt>();
	return {
		read: () =>
			(traces.read<Attempt[]>(name) ?? []).map(
				(kept) =>
					own.get(kept.at) ?? { ...kept, sentAt: new Date(kept.sentAt), isFromBefore: true },
			),
		write(attempts) {
			if (!attempts.length) return traces.remove(name);
			const kept = attempts.map(({ input, ...attempt }) => ({
				...attempt,
				input: attempt.isFromBefore ? input : keep(input as Input),
			}));
			if (!traces.write(name, kept)) throw notSent(PHONE_FULL);
			for (const attempt of attempts) if (!attempt.isFromBefore) own.set(attempt.at, attempt);
		},
	};
}
