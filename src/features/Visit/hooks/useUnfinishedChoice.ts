import { useCallback, useEffect, useMemo, useSyncExternalStore } from "react";
import type { VisitActionUponComplete as Choice } from "@/graphql/enums";
import { onStorageChange, storage } from "@/utils/storage";
import {
	type StoredChoice,
	stillToDo,
	unfinishedChoiceKey,
	writeUnfinishedChoice,
} from "../utils/unfinishedChoices";
import type { Visit } from "./useVisitQuery";

/** The keys of the choices that are being carried out, on any screen. */
const underWay = new Set<string>();

/** The user's choice of what follows a visit's completion, as long as it isn't done yet. */
export function useUnfinishedChoice(visit: Visit) {
	const key = unfinishedChoiceKey(visit.id);
	const listen = useCallback((onChange: () => void) => onStorageChange(key, onChange), [key]);
	const stored = useSyncExternalStore(listen, () => storage.readString(key));
	const isUnderWay = useSyncExternalStore(listen, () => underWay.has(key));
	const left = useMemo(
		() => (stored ? storage.readObject<StoredChoice>(key) : undefined),
		[key, stored],
	);
	const choice = left && visit.isComplete ? stillToDo(left.choice, visit) : undefined;

	const isDone = Boolean(left && !isUnderWay && visit.isComplete && !choice);
	useEffect(() => {
		if (isDone) writeUnfinishedChoice(key, undefined);
	}, [key, isDone]);

	return {
		left: choice && { ...left, choice, isUnderWay },
		/** False once the user has chosen anew, or reopened the visit. */
		isWanted: (chosen: Choice) => storage.readObject<StoredChoice>(key)?.choice === chosen,
		write: (next: StoredChoice | undefined) => writeUnfinishedChoice(key, next),
		/** Stores the choice until it is done. While `action` runs, it is under way. */
		async carryOut(chosen: Choice, action: () => Promise<unknown>): Promise<void> {
			underWay.add(key);
			writeUnfinishedChoice(key, { choice: chosen });
			try {
				await action();
			} finally {
				underWay.delete(key);
				// Notifies the visit's screen of what is left to do.
				writeUnfinishedChoice(key, storage.readObject(key));
			}
		},
	};
}
