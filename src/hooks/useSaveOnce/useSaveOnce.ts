import { useCallback, useState } from "react";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useLatest } from "@/utils/useLatest";
import type { Attempts } from "./attempts";
import { createSaveOnce, type Saving } from "./createSaveOnce";

/**
 * Saves what a form creates once, however often "Save" is pressed and answers get lost; with
 * `attemptsInForm` also when the app ended before an answer came.
 */
export function useSaveOnce<Input, Result>(saving: Saving<Input, Result>, attempts?: Attempts) {
	const latest = useLatest(saving);
	const [saveOnce] = useState(() => createSaveOnce(attempts));
	const isMounted = useIsMounted();
	return useCallback(
		(input: Input): Promise<Result> =>
			saveOnce(
				{
					// A form that was left while the app looked for an earlier attempt is a draft, to be saved from there.
					isWanted: (hasLooked) => !hasLooked || isMounted(),
					...latest.current,
				},
				input,
			),
		[saveOnce, isMounted],
	);
}
