import { useCallback, useEffect, useRef } from "react";
import { notSent } from "@/graphql/submit";
import { retryRead } from "@/utils/sentOnce";
import { useLatest } from "@/utils/useLatest";

/**
 * For records that don't say when they were made: answers a function that gives the ids of all that stood
 * before the first attempt, so that `findSaved` never takes an old one that looks the same for the new one.
 * As `listBefore` of a saving it spares the question at each press: `isNeeded` asks when the form opens.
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
