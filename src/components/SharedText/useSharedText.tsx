import { type RefObject, useState } from "react";
import { fetchNewest } from "@/graphql/submit";
import { beginningsOf, type FormHandle } from "@/tessaline";
import { joinTexts } from "./joinTexts";
import { TextQuestion } from "./TextQuestion";

interface SharedText {
	// biome-ignore lint/suspicious/noExplicitAny: the form's other values don't matter
	form: RefObject<FormHandle<any> | null>;
	/** The name of the form's field. */
	name: string;
	/** Fetches the current text. Undefined for a record that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
}

/** The texts that were saved on this phone: when the user saves again, the earlier one isn't another user's. */
const ownTexts = new Set<string>();

const textOf = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/**
 * For a long text that other users edit too, such as a note or instructions. If it has changed since the form
 * opened, the user sees the other version and chooses, before anything is saved. Use `isSettled` in the form's
 * `onBeforeSubmit`, `isSeen` before removing the text, and `question` above the fields.
 */
export function useSharedText({ form, name, fetchText }: SharedText) {
	const [theirs, setTheirs] = useState<string>();

	async function isSettled(): Promise<boolean> {
		if (!fetchText || !form.current || !(name in form.current.getChanges())) return true;
		const mine = textOf(form.current.getValues(name));
		const isKnown = await lookFor(fetchText, mine);
		if (isKnown) ownTexts.add(mine);
		return isKnown;
	}

	/** Whether the user has seen the text before removing it. If the service can't be reached, the removal fails. */
	const isSeen = async () => !fetchText || lookFor(fetchText, theirs).catch(() => true);

	/** Shows the newest text, unless the form started with it, it was saved on this phone, or it equals `known`. */
	async function lookFor(fetch: NonNullable<SharedText["fetchText"]>, known: string | undefined) {
		const { text } = await fetchNewest(async () => ({ text: await fetch() }));
		const newest = textOf(text);
		const before = textOf(form.current && beginningsOf(form.current.control)[name]);
		const isKnown = newest === before || newest === known || ownTexts.has(newest);
		setTheirs(isKnown ? undefined : newest);
		if (!isKnown) form.current?.scrollViewRef.current?.scrollToPosition(0, 0);
		return isKnown;
	}

	/** The other version becomes the form's initial value, so that the chosen text counts as a change to it. */
	function settle(choose: (before: string, mine: string) => string) {
		if (!form.current) return;
		const { control, fillIn, getValues, setValue } = form.current;
		const text = choose(textOf(beginningsOf(control)[name]), textOf(getValues(name)));
		fillIn({ [name]: theirs });
		setValue(name, text, { shouldDirty: true });
		setTheirs(undefined);
	}

	const question =
		theirs === undefined ? null : (
			<TextQuestion
				theirs={theirs}
				onMine={() => settle((_, mine) => mine)}
				onTheirs={() => settle(() => theirs)}
				onBoth={() => settle((before, mine) => joinTexts(before, theirs, mine))}
			/>
		);
	return { isSettled, isSeen, question };
}
