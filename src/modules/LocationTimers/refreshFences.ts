import { getApolloClient } from "@/graphql/clients/getApolloClient";
import { LOCATION_TIMER_SETTINGS_QUERY, modeOf } from "@/hooks/useLocationTimersMode";
import { permissions } from "@/platform/permissions";
import { accountDay, takesPlaceOn, toPresentableDate } from "@/utils/format";
import {
	logGeolocationError,
	logGeolocationInfo,
	rememberLocationTimersMode,
} from "@/utils/geolocation";
import { getAccountTimeZone } from "@/utils/permissions";
import { TODAYS_VISITS } from "./documents";
import { type DayOf, NIGHT_MS, nextFences } from "./fences";
import { notifyAboutForbiddenLocation } from "./notices";
import {
	errorMessageOf,
	hasTooManyFences,
	isLocationOn,
	LOOKUP_TIMEOUT_MS,
	registerFences,
	storePosition,
	withInsideState,
} from "./registerFences";
import { startOfToday, today } from "./today";
import { readPhoneState, readWatchList, updatePhoneState, writeWatchList } from "./watchStorage";
import { whileOnline } from "./whileOnline";

const VISITS_TIMEOUT_MS = 20_000;

let requestCount = 0;
/** The number of the latest request whose result was used. */
let appliedRequest = 0;

/** Work of the nights before and after a day may begin on that day. */
export const withNights = ({ startAt, endAt }: { startAt: Date; endAt: Date }) => ({
	startAt: new Date(+startAt - NIGHT_MS),
	endAt: new Date(+endAt + NIGHT_MS),
});

/** Fetches whether timers start by themselves or the user is only reminded. Never rejects. */
async function refreshMode(): Promise<void> {
	const modeRequest = getApolloClient()
		.query({ query: LOCATION_TIMER_SETTINGS_QUERY, fetchPolicy: "network-only" })
		.then(({ data }) => rememberLocationTimersMode(modeOf(data)));
	await whileOnline(modeRequest, LOOKUP_TIMEOUT_MS).catch(() => undefined);
}

/**
 * Fetches the user's visits, and stores their places. Nothing changes without a response. Returns whether the response
 * came too late to count: another user may have signed in meanwhile, or a later request have ended.
 */
async function refreshWatchList(userId: string, canViewVisits: boolean): Promise<boolean> {
	const requestNumber = ++requestCount;
	const day = today();
	const timeZone = getAccountTimeZone();
	const todayRange = accountDay(timeZone, startOfToday());
	const { startAt, endAt } = withNights(todayRange);
	const dayOf: DayOf = (visit) =>
		visit.startAt && !takesPlaceOn(visit, todayRange)
			? toPresentableDate(timeZone)(visit.startAt).toDateString()
			: day;
	try {
		const visitsRequest = getApolloClient().query({
			query: TODAYS_VISITS,
			variables: {
				assignedTo: [userId],
				startAt: startAt.toISOString(),
				endAt: endAt.toISOString(),
				canViewVisits,
			},
			fetchPolicy: "no-cache",
		});
		const result = await whileOnline(visitsRequest, VISITS_TIMEOUT_MS);
		if (!result) throw new Error("no network");
		const { data } = result;
		const watchList = readWatchList();
		if (!data || watchList?.userId !== userId || requestNumber < appliedRequest) return true;
		appliedRequest = requestNumber;
		const watchedFences = withInsideState(watchList.fences, readPhoneState().inside);
		const fences = nextFences(watchedFences, data, dayOf);
		writeWatchList({ ...watchList, day, fences });
		updatePhoneState({
			inside: Object.fromEntries(fences.map(({ identifier, isInside }) => [identifier, isInside])),
		});
	} catch (error) {
		logGeolocationError(`Fetch todays visits failed with ${errorMessageOf(error)}`);
	}
	return false;
}

/** Fetches the visits of today and of the nights around it, and watches their places. */
export async function refreshFences(options?: { onlyIfChanged: boolean }): Promise<void> {
	const { userId, canViewVisits } = readWatchList() ?? {};
	if (!userId) return;
	logGeolocationInfo("Fetch today's visits");
	const modeUpdate = refreshMode();
	const isTooLate = await refreshWatchList(userId, Boolean(canViewVisits));
	if (isTooLate) return;
	await Promise.all([modeUpdate, storePosition()]);
	// Also without a response: other places of the same visits may be the nearest ones by now.
	await registerFences(options);
}

/**
 * On a new day, fetches its visits. Otherwise updates the places that the phone watches, if needed.
 *
 * The permission may be gone by now: some days after it was granted, an iPhone asks the user about it again, and Android
 * withdraws it from an app that wasn't opened for months.
 */
export async function checkFences(): Promise<void> {
	const watchList = readWatchList();
	if (!watchList) return;
	const isForbidden = (await permissions.check("location")) !== "granted";
	const { isForbidden: wasForbidden = false, isLost } = readPhoneState();
	if (isForbidden !== wasForbidden) updatePhoneState({ isForbidden });
	if (isForbidden) {
		if (!wasForbidden) await notifyAboutForbiddenLocation();
		return;
	}
	if (watchList.day !== today()) {
		logGeolocationInfo("Refetch todays visits because new day detected");
		await refreshFences();
		return;
	}
	const mustRegister =
		wasForbidden || hasTooManyFences() || (isLost === true && (await isLocationOn()));
	if (!mustRegister) return;
	await storePosition();
	await registerFences();
}
