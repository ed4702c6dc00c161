import { differenceInCalendarDays } from "date-fns";
import {
	readLocationTimerSettingsFromStorage,
	writeLocationTimerSettingsToStorage,
} from "@/utils/geolocation";
import { LOCATION_TIMERS_OFFER_PREFIX, storage, storeOptional } from "@/utils/storage";

/** When this phone has offered the location timers: first on a visit, and again on the timesheet. */
const primaryCacheKey = `${LOCATION_TIMERS_OFFER_PREFIX}PRIMARY_LOCATION_TIMER_OVERLAY_AT`;
const secondaryCacheKey = `${LOCATION_TIMERS_OFFER_PREFIX}SECONDARY_LOCATION_TIMER_OVERLAY_AT`;

export type Moment = "visit" | "timesheet";

const isSwitchedOn = () => readLocationTimerSettingsFromStorage().timerEnabled;

/** The timers are on in the phone's settings, but the account no longer has them. */
export const areLocationTimersNowDisabled = (isOffered: boolean): boolean =>
	isSwitchedOn() && !isOffered;

/**
 * Whether there is something to say about location timers now. Check it right before the overlay opens, since the
 * answer changes with time.
 */
export function isOverlayDue(moment: Moment, isOffered: boolean): boolean {
	if (isSwitchedOn() || !isOffered) return areLocationTimersNowDisabled(isOffered);
	const first = storage.readString(primaryCacheKey);
	if (moment === "visit") return !first;
	if (!first || storage.readString(secondaryCacheKey)) return false;
	return differenceInCalendarDays(new Date(), new Date(first)) >= 1;
}

export function rememberOffer(): void {
	const key = storage.readString(primaryCacheKey) ? secondaryCacheKey : primaryCacheKey;
	if (!storage.readString(key)) storeOptional(key, new Date().toISOString());
}

/** Also forgets the past offers, so that they start again if the account gets the timers back. */
export function turnLocationTimersOff(): void {
	writeLocationTimerSettingsToStorage("timerEnabled", false);
	storage.multiRemove([primaryCacheKey, secondaryCacheKey]);
}
