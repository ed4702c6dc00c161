import { useState } from "react";

/** The previous texts of a field, and those that were undone. */
export function useUndo() {
	const [{ past, undone }, setTexts] = useState<{ past: string[]; undone: string[] }>({
		past: [],
		undone: [],
	});
	return {
		push: (text: string) => setTexts(({ past }) => ({ past: [...past, text], undone: [] })),
		undo() {
			const text = past.at(-1);
			if (text) setTexts({ past: past.slice(0, -1), undone: [...undone, text] });
			return text;
		},
		redo() {
			const text = undone.at(-1);
			if (text) setTexts({ past: [...past, text], undone: undone.slice(0, -1) });
			return text;
		},
		canUndo: past.length > 0,
		canRedo: undone.length > 0,
	};
}
