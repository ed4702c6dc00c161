import { useCallback, useLayoutEffect } from "react";
import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache/LocalCacheKeys";
import { remember, signedInOwner, storage } from "@/utils/storage";
import { useClockingStore } from "./sessionStore";

/** Each person has a flag of his own: on a shared phone the next one isn't clocked in. */
export const generateCacheKeyForTimeSheetClockedInState = (customId?: string): string =>
	generateLocalCacheKey(LocalCacheKeys.TIME_SHEET_CLOCKED_IN_STATE, {
		...signedInOwner(),
		customId,
	});

/**
 * Whether time outside visits runs, or goes on when the running visit ends, as far as this phone knows: for the buttons, and
 * for code without screens. A stop is sent with it, but what follows is for the day's entries to say, which another phone
 * may have changed (`clockedInSince`).
 */
export const isClockedIn = (): boolean =>
	storage.readBoolean(generateCacheKeyForTimeSheetClockedInState()) ?? false;

/** The last clock that the phone knew of while he was clocked in, in milliseconds; else 0. */
export const clockedInAsOf = (): number =>
	(isClockedIn() &&
		Date.parse(storage.readString(generateCacheKeyForTimeSheetClockedInState("asOf")) ?? "")) ||
	0;

/** `asOf` is the press of "Clock In", or the start of the clock that runs. */
type SetIsClockedIn = (value: boolean, asOf?: string) => void;

export function useIsClockedIn(): [boolean, SetIsClockedIn] {
	const [shown, show] = useClockingStore();
	useLayoutEffect(() => show(isClockedIn()), [show]);
	const setIsClockedIn: SetIsClockedIn = useCallback(
		(value, asOf) => {
			show(value);
			if (asOf) remember(generateCacheKeyForTimeSheetClockedInState("asOf"), asOf);
			remember(generateCacheKeyForTimeSheetClockedInState(), value);
		},
		[show],
	);
	return [shown, setIsClockedIn];
}
