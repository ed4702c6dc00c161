import { useCallback, useLayoutEffect } from "react";
import {
	KEY_PREFIX,
	LocalCacheKeys,
	storage,
	storeOptional,
	userStorageKey,
} from "@/utils/storage";
import { useClockingStore } from "./sessionStore";

/** The key contains the user, so that the next user of a shared phone isn't clocked in. */
export const generateCacheKeyForTimeSheetClockedInState = (customId?: string): string =>
	userStorageKey(KEY_PREFIX, [customId, LocalCacheKeys.TIME_SHEET_CLOCKED_IN_STATE]);

/**
 * Whether the user is clocked in, as far as this phone knows. While clocked in, the time outside visits is tracked
 * too. The value is also sent when a visit's timer stops, but what is tracked after that depends on the day's entries
 * (`clockedInSince`), since another phone may have changed them.
 */
export const isClockedIn = (): boolean =>
	storage.readBoolean(generateCacheKeyForTimeSheetClockedInState()) ?? false;

const asOf = (): number =>
	Date.parse(storage.readString(generateCacheKeyForTimeSheetClockedInState("asOf")) ?? "") || 0;

/** The last time at which this phone knew that the user was clocked in, in milliseconds, or 0. */
export const readLastClockedInTime = (): number => (isClockedIn() ? asOf() : 0);

/** What a visit's stop tells of the clock. `clockedOutAt` is 0 if the user is clocked in, or never was. */
export const readClockState = () => ({
	clockedIn: isClockedIn(),
	clockedOutAt: isClockedIn() ? 0 : asOf(),
});

/** `asOf` is the time of the clock-in or clock-out, or the start of the running timer. */
type SetIsClockedIn = (value: boolean, asOf?: string) => void;

export function useIsClockedIn(): [boolean, SetIsClockedIn] {
	const [shown, show] = useClockingStore();
	useLayoutEffect(() => show(isClockedIn()), [show]);
	const setIsClockedIn: SetIsClockedIn = useCallback(
		(value, asOf) => {
			show(value);
			if (asOf) storeOptional(generateCacheKeyForTimeSheetClockedInState("asOf"), asOf);
			storeOptional(generateCacheKeyForTimeSheetClockedInState(), value);
		},
		[show],
	);
	return [shown, setIsClockedIn];
}
