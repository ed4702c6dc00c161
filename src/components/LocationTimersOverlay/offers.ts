import { differenceInCalendarDays } from "date-fns";
import {
	readLocationTimerSettingsFromStorage,
	writeLocationTimerSettingsToStorage,
} from "@/utils/geolocation";
import { LOCATION_TIMERS_OFFER_PREFIX, storage, storeOptional } from "@/utils/storage";

/** When this phone has offered the location timers: first on a visit, and again on the timesheet. */
const primaryCacheKey = `${LOCATION_TIMERS_OFFER_PREFIX}PRIMARY_LOCATION_TIMER_OVERLAY_AT`;
const secondaryCacheKey = `${LOCATION_TIMERS_OFFER_PREFIX}SECONDARY_LOCATION_TIMER_OVERLAY_AT`;

export type OfferMoment = "visit" | "timesheet";

const areTimersEnabled = () => readLocationTimerSettingsFromStorage().timerEnabled;

/** The timers are on in the phone's settings, but the account no longer has them. */
export const areLocationTimersNowDisabled = (isAvailable: boolean): boolean =>
	areTimersEnabled() && !isAvailable;

/**
 * Whether there is something to say about location timers now. Check it right before the overlay opens, since the
 * answer changes with time.
 */
export function isOverlayDue(moment: OfferMoment, isAvailable: boolean): boolean {
	if (areTimersEnabled() || !isAvailable) return areLocationTimersNowDisabled(isAvailable);
	const firstOfferedAt = storage.readString(primaryCacheKey);
	if (moment === "visit") return !firstOfferedAt;
	if (!firstOfferedAt || storage.readString(secondaryCacheKey)) return false;
	return differenceInCalendarDays(new Date(), new Date(firstOfferedAt)) >= 1;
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
