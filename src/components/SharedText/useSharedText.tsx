import { type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { fetchNewest } from "@/graphql/submit";
import { alerts } from "@/platform/alerts";
import { copyTextToClipboard, type FormHandle } from "@/tessaline";
import { joinTexts } from "./joinTexts";
import { messages } from "./messages";
import { TextQuestion } from "./TextQuestion";
import { watchSavedText } from "./watchSavedText";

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
 * form's `onBeforeSubmit`, and `question` to the top of its fields.
 */
export function useSharedText({ form, name, fetchText }: SharedText) {
	const { formatMessage } = useIntl();
	const [theirs, setTheirs] = useState<string>();

	async function isSettled(): Promise<boolean> {
		if (!fetchText || !form.current || !(name in form.current.getChanges())) return true;
		const { text } = await fetchNewest(async () => ({ text: await fetchText() }));
		const newest = textOf(text);
		const { control, getValues, scrollViewRef } = form.current;
		const isSame = [control._defaultValues[name], getValues(name)].some(
			(held) => textOf(held) === newest,
		);
		setTheirs(isSame ? undefined : newest);
		const mine = textOf(getValues(name));
		if (isSame && mine !== newest) void watch(newest, mine, fetchText);
		if (!isSame) scrollViewRef.current?.scrollToPosition(0, 0);
		return isSame;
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
		const text = choose(textOf(control._defaultValues[name]), textOf(getValues(name)));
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
	return { isSettled, question };
}
