import { useCallback, useEffect, useRef } from "react";
import { retryRead } from "@/utils/sentOnce";
import { useLatest } from "@/utils/useLatest";

/**
 * A `listBefore` for records without a date. The ids are fetched when the form opens, so that the first save doesn't
 * wait for them. A later save fetches them again. `isNeeded` is false for a form that changes an existing record.
 */
export function useIdsBefore(list: () => Promise<readonly string[]>, isNeeded = true) {
	const latest = useLatest(list);
	const early = useRef<Promise<readonly string[] | undefined>>(undefined);
	useEffect(() => {
		if (isNeeded) early.current = retryRead(() => latest.current()).catch(() => undefined);
	}, [isNeeded]);
	return useCallback(async () => {
		const ids = await early.current;
		early.current = undefined;
		return ids ?? latest.current();
	}, []);
}
