import { useState } from "react";

interface TextHistory {
	earlierTexts: string[];
	undoneTexts: string[];
}

/** Remembers the earlier texts of a field, and those that were undone. */
export function useUndo() {
	const [{ earlierTexts, undoneTexts }, setHistory] = useState<TextHistory>({
		earlierTexts: [],
		undoneTexts: [],
	});
	return {
		push: (text: string) =>
			setHistory((history) => ({
				earlierTexts: [...history.earlierTexts, text],
				undoneTexts: [],
			})),
		/** Returns the text to restore. */
		undo() {
			const text = earlierTexts.at(-1);
			if (text) {
				setHistory({
					earlierTexts: earlierTexts.slice(0, -1),
					undoneTexts: [...undoneTexts, text],
				});
			}
			return text;
		},
		/** Returns the text to restore. */
		redo() {
			const text = undoneTexts.at(-1);
			if (text) {
				setHistory({
					earlierTexts: [...earlierTexts, text],
					undoneTexts: undoneTexts.slice(0, -1),
				});
			}
			return text;
		},
		canUndo: earlierTexts.length > 0,
		canRedo: undoneTexts.length > 0,
	};
}
