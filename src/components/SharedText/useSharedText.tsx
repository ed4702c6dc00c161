import { type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { fetchNewest } from "@/graphql/submit";
import { alerts } from "@/platform/alerts";
import { copyTextToClipboard, type FormHandle, getDefaultValues } from "@/tessaline";
import { joinTexts } from "./joinTexts";
import { messages } from "./messages";
import { TextQuestion } from "./TextQuestion";
import { isOwnText, watchSavedText } from "./watchSavedText";

interface SharedText {
	// biome-ignore lint/suspicious/noExplicitAny: the form's other values don't matter
	form: RefObject<FormHandle<any> | null>;
	/** The name of the form's field. */
	name: string;
	/** Fetches the current text. Undefined for a record that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
}

const textOf = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/**
 * For a long text that other users edit too, such as a note or instructions. If it has changed since the form
 * opened, the user sees the other version and chooses, before anything is saved. Use `isSettled` in the form's
 * `onBeforeSubmit`, `isSeen` before removing the text, and `question` above the fields.
 */
export function useSharedText({ form, name, fetchText }: SharedText) {
	const { formatMessage } = useIntl();
	const [theirs, setTheirs] = useState<string>();

	async function isSettled(): Promise<boolean> {
		if (!fetchText || !form.current || !(name in form.current.getChanges())) return true;
		const mine = textOf(form.current.getValues(name));
		const { isKnown, newest } = await lookFor(fetchText, mine);
		if (isKnown && mine !== newest) void watch(newest, mine, fetchText);
		return isKnown;
	}

	/** Whether the user knows the text that is to be removed. Without an answer it is true: the removal then fails too. */
	const isSeen = async () =>
		!fetchText ||
		lookFor(fetchText, theirs).then(
			({ isKnown }) => isKnown,
			() => true,
		);

	/** Shows the newest text, unless the form started with it, it was saved on this phone, or it equals `known`. */
	async function lookFor(fetch: NonNullable<SharedText["fetchText"]>, known: string | undefined) {
		const { text } = await fetchNewest(async () => ({ text: await fetch() }));
		const newest = textOf(text);
		const before = textOf(form.current && getDefaultValues(form.current.control)[name]);
		const isKnown = newest === before || newest === known || isOwnText(newest, before);
		setTheirs(isKnown ? undefined : newest);
		if (!isKnown) form.current?.scrollViewRef.current?.scrollToPosition(0, 0);
		return { isKnown, newest };
	}

	/** The form may have closed before this ends. */
	async function watch(
		before: string,
		mine: string,
		fetch: NonNullable<SharedText["fetchText"]>,
	): Promise<void> {
		const fetchText = async () => {
			const text = await fetch();
			return text === undefined ? undefined : textOf(text);
		};
		const now = await watchSavedText({ before, mine, fetchText });
		if (now === undefined) return;
		alerts.alert(
			formatMessage(messages.replacedTitle),
			formatMessage(messages.replaced, { theirs: now, mine }),
			[
				{ text: formatMessage(messages.copyMine), onPress: () => copyTextToClipboard(mine) },
				{ text: "OK", style: "cancel" },
			],
		);
	}

	/** The other version becomes the form's initial value, so that the chosen text counts as a change to it. */
	function settle(choose: (before: string, mine: string) => string) {
		if (!form.current) return;
		const { control, fillIn, getValues, setValue } = form.current;
		const text = choose(textOf(getDefaultValues(control)[name]), textOf(getValues(name)));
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
