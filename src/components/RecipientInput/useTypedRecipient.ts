import { useState } from "react";

type ReadRecipient = (text: string) => { recipient: string } | { error: string };

export interface TypedRecipient {
	text: string;
	setText: (text: string) => void;
	error: string | undefined;
	setError: (error: string | undefined) => void;
	/** The list with what is still typed; nothing where that is no address, which the field then says. */
	take: (recipients: readonly string[]) => string[] | undefined;
}

/** What is typed into a field of recipients, before it has become one of them. */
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
