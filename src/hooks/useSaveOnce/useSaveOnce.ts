import { useCallback, useState } from "react";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useLatest } from "@/utils/useLatest";
import type { Attempts } from "./attempts";
import { createSaveOnce } from "./createSaveOnce";
import type { Saving } from "./saving";

/** `createSaveOnce` for a form or a screen. */
export function useSaveOnce<Input, Result, Prepared = void>(
	saving: Saving<Input, Result, Prepared>,
	attempts?: Attempts,
) {
	const savingRef = useLatest(saving);
	const isMounted = useIsMounted();
	const [saveOnce] = useState(() => createSaveOnce(attempts, isMounted));
	return useCallback(
		(input: Input): Promise<Result> => saveOnce(savingRef.current, input),
		[saveOnce],
	);
}
