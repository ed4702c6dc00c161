import { useCallback } from "react";
import { makeScheduleStoreSelector, type ScheduleState } from "./scheduleStore";

/** Creates a hook for one setting and its setter. The caller isn't re-rendered when others change. */
function makeSettingHook<Key extends keyof ScheduleState>(key: Key) {
	type Value = ScheduleState[Key];
	const useStoreValue = makeScheduleStoreSelector((state) => state[key]);

	return function useSetting(): [Value, (value: Value) => void] {
		const [value, setStore] = useStoreValue();
		const setValue = useCallback(
			(newValue: Value) => setStore((state) => ({ ...state, [key]: newValue })),
			[setStore],
		);
		return [value, setValue];
	};
}

export const useSelectedAssignedUsers = makeSettingHook("selectedAssignedUsers");
export const useWholeTeam = makeSettingHook("wholeTeam");
export const useShowUnscheduledToggle = makeSettingHook("showUnscheduled");
export const useWeekendToggle = makeSettingHook("isWeekendHidden");
