import { getAccessToken } from "@/modules/Authentication/tokens";
import { fetchWithTimeout } from "@/utils/network";
import { BASE_URI } from "@/utils/service";
import { type ParsedPlace, type PlaceDetails, parsePlaceSelection } from "./parsePlaceSelection";

export interface PlaceSuggestion {
	place_id: string;
	description: string;
}

const REQUEST_TIMEOUT_MS = 20_000;
/** Places within this distance are suggested first. */
const NEARBY_RADIUS_METRES = "2000";

async function requestPlaces<Result>(
	path: "autocomplete" | "details",
	parameters: Record<string, string>,
): Promise<Result> {
	// A new token for each request, since a form may stay open longer than a token is valid.
	const token = await getAccessToken();
	const url = `${BASE_URI}/deprecated_google_proxy/place/${path}/json?${new URLSearchParams(parameters)}`;
	const headers = { Authorization: `Bearer ${token ?? ""}` };
	return fetchWithTimeout(url, { headers }, REQUEST_TIMEOUT_MS, (response) => response.json());
}

interface PlaceSearch {
	text: string;
	sessionToken: string;
	channel: number;
	/** The phone's position, if it is known. */
	location: { latitude?: number; longitude?: number } | undefined;
}

/** Resolves with no suggestions after a failure: then the user types the address. */
export async function searchPlaces({
	text,
	sessionToken,
	channel,
	location,
}: PlaceSearch): Promise<PlaceSuggestion[]> {
	const { latitude, longitude } = location ?? {};
	const hasLocation = latitude !== undefined && longitude !== undefined;
	const result = await requestPlaces<{ predictions?: PlaceSuggestion[] }>("autocomplete", {
		input: text,
		language: "en",
		sessiontoken: sessionToken,
		channel: String(channel),
		...(hasLocation && { location: `${latitude},${longitude}`, radius: NEARBY_RADIUS_METRES }),
	}).catch(() => undefined);
	return result?.predictions ?? [];
}

/** Resolves with undefined if the details can't be loaded. */
export async function fetchPlaceDetails(
	{ place_id }: PlaceSuggestion,
	sessionToken: string,
): Promise<ParsedPlace | undefined> {
	const details = await requestPlaces<{ result?: PlaceDetails }>("details", {
		placeid: place_id,
		sessiontoken: sessionToken,
		fields: "address_component,geometry,place_id",
	}).catch(() => undefined);
	return details?.result ? parsePlaceSelection(details.result) : undefined;
}
