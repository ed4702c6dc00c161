import { useState } from "react";

type ReadRecipient = (text: string) => { recipient: string } | { error: string };

export interface TypedRecipient {
	text: string;
	setText: (text: string) => void;
	error: string | undefined;
	setError: (error: string | undefined) => void;
	/** The list with the typed text added; undefined if that isn't valid, which the field then shows. */
	take: (recipients: readonly string[]) => string[] | undefined;
}

/** The text that is typed into a recipients' field, before it becomes a recipient. */
export function useTypedRecipient(read: ReadRecipient): TypedRecipient {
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
		take(recipients) {
			const typed = text.trim();
			if (!typed) return [...recipients];
			const found = read(typed);
			if ("error" in found) {
				setError(found.error);
				return;
			}
			setText("");
			setError(undefined);
			return [...new Set([...recipients, found.recipient])];
		},
	};
}
