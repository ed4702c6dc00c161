import { type ReactNode, type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { fetchNewest } from "@/graphql/submit";
import { alerts } from "@/platform/alerts";
import { copyTextToClipboard, type FormHandle, getDefaultValues } from "@/tessaline";
import { joinTexts } from "./joinTexts";
import { messages } from "./messages";
import { findReplacement, isOwnText } from "./savedTexts";
import { TextConflict } from "./TextConflict";

interface SharedText {
	// biome-ignore lint/suspicious/noExplicitAny: the form's other values don't matter
	form: RefObject<FormHandle<any> | null>;
	/** The name of the form's field. */
	name: string;
	/** Fetches the current text. Undefined for a record that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
}

interface SharedTextState {
	/** For the form's `onBeforeSubmit`. Resolves with false if the user has to choose first. */
	isReadyToSave: () => Promise<boolean>;
	/** Call it before the text is removed. Resolves with false if the user doesn't know the newest text. */
	isReadyToRemove: () => Promise<boolean>;
	/** Shows another user's version. Render it above the fields. */
	conflictNotice: ReactNode;
}

type FetchText = NonNullable<SharedText["fetchText"]>;

const toText = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/**
 * For a long text that other users edit too, such as a note or instructions. If it has changed since the form
 * opened, the user sees the other version and chooses, before anything is saved.
 */
export function useSharedText({ form, name, fetchText }: SharedText): SharedTextState {
	const { formatMessage } = useIntl();
	/** Another user's version, until the user has chosen. */
	const [theirText, setTheirText] = useState<string>();

	async function isReadyToSave(): Promise<boolean> {
		const hasChanged = form.current !== null && name in form.current.getChanges();
		if (!fetchText || !hasChanged) return true;
		const myText = toText(form.current?.getValues(name));
		const { isKnown, newestText } = await checkNewestText(fetchText, myText);
		if (isKnown && myText !== newestText) void warnIfReplaced(newestText, myText, fetchText);
		return isKnown;
	}

	async function isReadyToRemove(): Promise<boolean> {
		if (!fetchText) return true;
		try {
			const { isKnown } = await checkNewestText(fetchText, theirText);
			return isKnown;
		} catch {
			// Without an answer, the removal fails too, and shows why.
			return true;
		}
	}

	/** Shows the newest text, unless the form started with it, it was saved on this phone, or it equals `knownText`. */
	async function checkNewestText(fetch: FetchText, knownText: string | undefined) {
		const { text } = await fetchNewest(async () => ({ text: await fetch() }));
		const newestText = toText(text);
		const initialText = toText(form.current && getDefaultValues(form.current.control)[name]);
		const isKnown =
			newestText === initialText || newestText === knownText || isOwnText(newestText, initialText);
		setTheirText(isKnown ? undefined : newestText);
		if (!isKnown) form.current?.scrollViewRef.current?.scrollToPosition(0, 0);
		return { isKnown, newestText };
	}

	/** Tells the user if somebody else saves at the same moment. The form may have closed before this ends. */
	async function warnIfReplaced(
		textBefore: string,
		myText: string,
		fetch: FetchText,
	): Promise<void> {
		const replacement = await findReplacement({
			textBefore,
			myText,
			async fetchText() {
				const text = await fetch();
				return text === undefined ? undefined : toText(text);
			},
		});
		if (replacement === undefined) return;
		alerts.alert(
			formatMessage(messages.replacedTitle),
			formatMessage(messages.replaced, { theirs: replacement, mine: myText }),
			[
				{ text: formatMessage(messages.copyMine), onPress: () => copyTextToClipboard(myText) },
				{ text: "OK", style: "cancel" },
			],
		);
	}

	/** The other version becomes the form's initial value, so that the chosen text counts as a change to it. */
	function resolveConflict(chooseText: (initialText: string, myText: string) => string) {
		if (!form.current) return;
		const { control, fillIn, getValues, setValue } = form.current;
		const initialText = toText(getDefaultValues(control)[name]);
		const chosenText = chooseText(initialText, toText(getValues(name)));
		fillIn({ [name]: theirText });
		setValue(name, chosenText, { shouldDirty: true });
		setTheirText(undefined);
	}

	const conflictNotice =
		theirText === undefined ? null : (
			<TextConflict
				theirText={theirText}
				onKeepMine={() => resolveConflict((_initialText, myText) => myText)}
				onUseTheirs={() => resolveConflict(() => theirText)}
				onJoin={() =>
					resolveConflict((initialText, myText) => joinTexts(initialText, theirText, myText))
				}
			/>
		);
	return { isReadyToSave, isReadyToRemove, conflictNotice };
}
