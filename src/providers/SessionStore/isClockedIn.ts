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

/** The key says "asOf", since phones have stored the time under it. */
const getStateKnownAtKey = () => generateCacheKeyForTimeSheetClockedInState("asOf");

/** The last time for which this phone knows whether the user was clocked in, in milliseconds, or 0. */
const readStateKnownAt = (): number =>
	Date.parse(storage.readString(getStateKnownAtKey()) ?? "") || 0;

/** The last time at which this phone knew that the user was clocked in, in milliseconds, or 0. */
export const readKnownClockInAt = (): number => (isClockedIn() ? readStateKnownAt() : 0);

/** Sent when a visit's timer stops. `clockedOutAt` is 0 if the user is clocked in, or never was. */
export const readClockState = () => ({
	clockedIn: isClockedIn(),
	clockedOutAt: isClockedIn() ? 0 : readStateKnownAt(),
});

/** `stateKnownAt` is the time of the clock-in or clock-out, or the start of the running timer. */
type SetIsClockedIn = (isClockedIn: boolean, stateKnownAt?: string) => void;

export function useIsClockedIn(): [boolean, SetIsClockedIn] {
	const [isClockedInOnScreen, setOnScreen] = useClockingStore();
	useLayoutEffect(() => setOnScreen(isClockedIn()), [setOnScreen]);
	const setIsClockedIn: SetIsClockedIn = useCallback(
		(newValue, stateKnownAt) => {
			setOnScreen(newValue);
			if (stateKnownAt) storeOptional(getStateKnownAtKey(), stateKnownAt);
			storeOptional(generateCacheKeyForTimeSheetClockedInState(), newValue);
		},
		[setOnScreen],
	);
	return [isClockedInOnScreen, setIsClockedIn];
}
