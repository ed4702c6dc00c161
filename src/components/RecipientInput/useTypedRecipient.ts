import { useState } from "react";

type ReadRecipient = (text: string) => { recipient: string } | { error: string };

export interface TypedRecipient {
	text: string;
	setText: (text: string) => void;
	error: string | undefined;
	setError: (error: string | undefined) => void;
	/** The list with the typed text added; undefined if that isn't valid, which the field then shows. */
	addTypedTo: (recipients: readonly string[]) => string[] | undefined;
}

/** The text that is typed into a recipients' field, before it becomes a recipient. */
export function useTypedRecipient(readRecipient: ReadRecipient): TypedRecipient {
	const [text, setText] = useState("");
	const [error, setError] = useState<string>();
	return {
		text,
		setText(next) {
			setText(next);
			setError(undefined);
		},
		error,
		setError,
		addTypedTo(recipients) {
			const typed = text.trim();
			if (!typed) return [...recipients];
			const result = readRecipient(typed);
			if ("error" in result) {
				setError(result.error);
				return;
			}
			setText("");
			setError(undefined);
			return [...new Set([...recipients, result.recipient])];
		},
	};
}
