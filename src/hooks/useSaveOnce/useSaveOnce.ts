import { useCallback, useState } from "react";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useLatest } from "@/utils/useLatest";
import type { Attempts } from "./attempts";
import { createSaveOnce, type Saving } from "./createSaveOnce";

/** `createSaveOnce` for a form or a screen. */
export function useSaveOnce<Input, Result>(saving: Saving<Input, Result>, attempts?: Attempts) {
	const latest = useLatest(saving);
	const [saveOnce] = useState(() => createSaveOnce(attempts));
	const isMounted = useIsMounted();
	return useCallback(
		(input: Input): Promise<Result> =>
			saveOnce(
				{
					// If the form was closed during the search for an earlier attempt, its draft can be saved later.
					isWanted: (hasLooked) => !hasLooked || isMounted(),
					...latest.current,
				},
				input,
			),
		[saveOnce, isMounted],
	);
}
