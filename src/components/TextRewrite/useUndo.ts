import { useState } from "react";

/** Remembers the earlier texts of a field. */
export function useUndo() {
	const [earlierTexts, setEarlierTexts] = useState<string[]>([]);
	return {
		push: (text: string) => setEarlierTexts((texts) => [...texts, text]),
		/** Returns the text to restore. */
		undo() {
			const previousText = earlierTexts.at(-1);
			if (previousText) setEarlierTexts(earlierTexts.slice(0, -1));
			return previousText;
		},
		canUndo: earlierTexts.length > 0,
	};
}
