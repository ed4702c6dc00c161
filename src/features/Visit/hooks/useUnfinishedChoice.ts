import { useCallback, useEffect, useMemo, useSyncExternalStore } from "react";
import type { VisitActionUponComplete as Choice } from "@/graphql/enums";
import { onStorageChange, storage } from "@/utils/storage";
import {
	getRemainingChoice,
	type StoredChoice,
	storeUnfinishedChoice,
	unfinishedChoiceKey,
} from "../utils/unfinishedChoices";
import type { Visit } from "./useVisitQuery";

/** The keys of the choices that are being carried out, on any screen. */
const keysInProgress = new Set<string>();

export interface UnfinishedChoice extends StoredChoice {
	isInProgress: boolean;
}

/** The user's choice of what follows a visit's completion, as long as it isn't done yet. */
export function useUnfinishedChoice(visit: Visit) {
	const key = unfinishedChoiceKey(visit.id);
	const subscribe = useCallback((onChange: () => void) => onStorageChange(key, onChange), [key]);
	const storedText = useSyncExternalStore(subscribe, () => storage.readString(key));
	const isInProgress = useSyncExternalStore(subscribe, () => keysInProgress.has(key));
	const storedChoice = useMemo(
		() => (storedText ? storage.readObject<StoredChoice>(key) : undefined),
		[key, storedText],
	);
	const remainingChoice =
		storedChoice && visit.isComplete ? getRemainingChoice(storedChoice.choice, visit) : undefined;
	const unfinishedChoice: UnfinishedChoice | undefined = remainingChoice && {
		...storedChoice,
		choice: remainingChoice,
		isInProgress,
	};

	const isDone = Boolean(storedChoice && !isInProgress && visit.isComplete && !remainingChoice);
	useEffect(() => {
		if (isDone) storeUnfinishedChoice(key, undefined);
	}, [key, isDone]);

	return {
		unfinishedChoice,
		/** False once the user has chosen anew, or reopened the visit. */
		isCurrentChoice: (choice: Choice) => storage.readObject<StoredChoice>(key)?.choice === choice,
		storeChoice: (choice: StoredChoice) => storeUnfinishedChoice(key, choice),
		removeChoice: () => storeUnfinishedChoice(key, undefined),
		/** Stores the choice until it is done. While `action` runs, it is in progress. */
		async storeChoiceDuring(choice: Choice, action: () => Promise<unknown>): Promise<void> {
			keysInProgress.add(key);
			storeUnfinishedChoice(key, { choice });
			try {
				await action();
			} finally {
				keysInProgress.delete(key);
				// Notifies the visit's screen of what is left to do.
				storeUnfinishedChoice(key, storage.readObject(key));
			}
		},
	};
}
