import { useCallback, useEffect, useRef } from "react";
import { notSent } from "@/graphql/submit";
import { retryRead } from "@/utils/sentOnce";
import { useLatest } from "@/utils/useLatest";

/**
 * A `listBefore` for records without a date, which fetches the ids once, as the form opens, instead of at each save.
 * `isNeeded` is false for a form that changes an existing record.
 */
export function useIdsBefore(list: () => Promise<readonly string[]>, isNeeded = true) {
	const latest = useLatest(list);
	const asked = useRef<Promise<readonly string[]>>(undefined);
	const idsBefore = useCallback(() => {
		asked.current ??= retryRead(() => latest.current()).catch((error) => {
			asked.current = undefined;
			throw notSent(error);
		});
		return asked.current;
	}, []);
	useEffect(() => {
		if (isNeeded) idsBefore().catch(() => undefined);
	}, [isNeeded, idsBefore]);
	return idsBefore;
}
