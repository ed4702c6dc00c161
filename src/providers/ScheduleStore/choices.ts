import { useCallback } from "react";
import { makeScheduleStoreSelector, type ScheduleState } from "./scheduleStore";

/** Creates a hook for one setting and its setter. The caller isn't re-rendered when others change. */
function makeChoice<Key extends keyof ScheduleState>(key: Key) {
	const useValue = makeScheduleStoreSelector((state) => state[key]);
	return (): [ScheduleState[Key], (value: ScheduleState[Key]) => void] => {
		const [value, set] = useValue();
		const choose = useCallback(
			(chosen: ScheduleState[Key]) => set((state) => ({ ...state, [key]: chosen })),
			[set],
		);
		return [value, choose];
	};
}

export const useSelectedAssignedUsers = makeChoice("selectedAssignedUsers");
export const useWholeTeam = makeChoice("wholeTeam");
export const useShowUnscheduledToggle = makeChoice("showUnscheduled");
export const useWeekendToggle = makeChoice("isWeekendHidden");
