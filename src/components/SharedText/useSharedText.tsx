import { type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { fetchNewest } from "@/graphql/submit";
import { alerts } from "@/platform/alerts";
import { beginningsOf, copyTextToClipboard, type FormHandle } from "@/tessaline";
import { joinTexts } from "./joinTexts";
import { messages } from "./messages";
import { TextQuestion } from "./TextQuestion";
import { isOwnText, watchSavedText } from "./watchSavedText";

interface SharedText {
	// biome-ignore lint/suspicious/noExplicitAny: whatever else the form holds
	form: RefObject<FormHandle<any> | null>;
	/** Of the form's field. */
	name: string;
	/** The text as the service has it now. Left out for a record that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
}

const textOf = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/**
 * For a long text that others write as well, such as a note or instructions. Where somebody has changed it since
 * the form began with it, nothing is saved before the person has seen that and chosen. `isSettled` goes into the
 * form's `onBeforeSubmit`, `isSeen` before the text is removed, and `question` to the top of the fields.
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

	/** Whoever removes a text has read it. Without an answer the removal fails by itself. */
	const isSeen = async () =>
		!fetchText ||
		lookFor(fetchText, theirs).then(
			({ isKnown }) => isKnown,
			() => true,
		);

	/** Shows the newest text, unless the form began with it, it was saved here, or it is known besides. */
	async function lookFor(fetch: NonNullable<SharedText["fetchText"]>, known: string | undefined) {
		const { text } = await fetchNewest(async () => ({ text: await fetch() }));
		const newest = textOf(text);
		const before = textOf(form.current && beginningsOf(form.current.control)[name]);
		const isKnown = newest === before || newest === known || isOwnText(newest);
		setTheirs(isKnown ? undefined : newest);
		if (!isKnown) form.current?.scrollViewRef.current?.scrollToPosition(0, 0);
		return { isKnown, newest };
	}

	/** The form may have closed by then. */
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

	/** By then the form has seen the other text: what it holds is a change of that one. */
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
