import { useCallback, useState } from "react";
import { useLatest } from "@/utils/useLatest";
import { createSaveOnce, type Saving } from "./createSaveOnce";

/** Saves what a form creates once, however often "Save" is pressed and answers get lost. */
export function useSaveOnce<Input, Result>(saving: Saving<Input, Result>) {
	const latest = useLatest(saving);
	const [saveOnce] = useState(createSaveOnce);
	return useCallback(
		(input: Input, sentBefore?: Date, sentInput?: Input): Promise<Result> =>
			saveOnce(latest.current, input, sentBefore, sentInput),
		[saveOnce],
	);
}
