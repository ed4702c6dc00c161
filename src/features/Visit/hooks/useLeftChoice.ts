import { useEffect, useMemo, useSyncExternalStore } from "react";
import type { VisitActionUponComplete as Choice } from "@/graphql/enums";
import { onStored, storage } from "@/utils/storage";
import { type LeftChoice, leftChoiceKey, stillToDo, writeLeftChoice } from "../utils/leftChoices";
import type { Visit } from "./useVisitQuery";

/** Choices that are being carried out, on whichever screen. */
const underWay = new Set<string>();

/** What was chosen to follow on the completion of a visit and isn't done, and the way to do it. */
export function useLeftChoice(visit: Visit) {
	const key = leftChoiceKey(visit.id);
	const stored = useSyncExternalStore(
		(onChange) => onStored(key, onChange),
		() => (underWay.has(key) ? undefined : storage.readString(key)),
	);
	const left = useMemo(
		() => (stored ? storage.readObject<LeftChoice>(key) : undefined),
		[key, stored],
	);
	const choice = left && visit.isComplete ? stillToDo(left.choice, visit) : undefined;

	const isDone = Boolean(left && visit.isComplete && !choice);
	useEffect(() => {
		if (isDone) writeLeftChoice(key, undefined);
	}, [key, isDone]);

	return {
		left: choice && { ...left, choice },
		write: (next: LeftChoice | undefined) => writeLeftChoice(key, next),
		/** Keeps the choice until it is done, and says nothing of it while `action` is at it. */
		async carryOut(chosen: Choice, action: () => Promise<unknown>): Promise<void> {
			underWay.add(key);
			writeLeftChoice(key, { choice: chosen });
			try {
				await action();
			} finally {
				underWay.delete(key);
				// Whoever looks at the visit hears what is left.
				writeLeftChoice(key, storage.readObject(key));
			}
		},
	};
}
