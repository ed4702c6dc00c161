import { useCallback, useEffect, useRef, useState } from "react";
import { useLocation } from "@/hooks/useLocation";
import { getAccessToken } from "@/modules/Authentication/tokens";
import { randomUUID } from "@/platform/uuid";
import { fetchWithTimeout } from "@/utils/network";
import { BASE_URI } from "@/utils/service";
import { useLatest } from "@/utils/useLatest";
import { type ParsedPlace, type PlaceDetails, parsePlaceSelection } from "./parsePlaceSelection";

export interface PlaceSuggestion {
	place_id: string;
	description: string;
}

const SEARCH_DEBOUNCE_MS = 500;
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

/** Suggests places for a typed text. `channel` identifies the form for the service. */
export function usePlaceSearch(channel: number) {
	const { lastLocation, updateLocation } = useLocation();
	const latestLocation = useLatest(lastLocation);
	const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
	const [isSearching, setIsSearching] = useState(false);
	/** For the provider, a search and the selection that follows are one session. The next letter starts a new one. */
	const sessionToken = useRef<string>(undefined);
	/** Counts the searches that were started or cancelled, so that the result of an earlier one is dropped. */
	const searchNumber = useRef(0);
	/** Counts the typed texts and selected places. Unlike a search, a place's details are still used after the field was left. */
	const inputNumber = useRef(0);
	const lastText = useRef("");
	const debounceTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(debounceTimer.current), []);

	const clearSuggestions = useCallback(() => {
		searchNumber.current += 1;
		clearTimeout(debounceTimer.current);
		setSuggestions([]);
		setIsSearching(false);
	}, []);

	const search = useCallback(
		(text: string) => {
			// A field that is left drops the space at its end.
			if (text.trim() === lastText.current) return;
			lastText.current = text.trim();
			clearTimeout(debounceTimer.current);
			inputNumber.current += 1;
			searchNumber.current += 1;
			const ownSearchNumber = searchNumber.current;
			if (!text.trim()) return clearSuggestions();
			sessionToken.current ??= randomUUID();
			const sessiontoken = sessionToken.current;
			debounceTimer.current = setTimeout(async () => {
				setIsSearching(true);
				const { latitude, longitude } = latestLocation.current ?? {};
				const hasLocation = latitude !== undefined && longitude !== undefined;
				// Without suggestions, the user types the address.
				const result = await requestPlaces<{ predictions?: PlaceSuggestion[] }>("autocomplete", {
					input: text,
					language: "en",
					sessiontoken,
					channel: String(channel),
					...(hasLocation && {
						location: `${latitude},${longitude}`,
						radius: NEARBY_RADIUS_METRES,
					}),
				}).catch(() => undefined);
				if (ownSearchNumber !== searchNumber.current) return;
				setIsSearching(false);
				setSuggestions(result?.predictions ?? []);
			}, SEARCH_DEBOUNCE_MS);
		},
		[channel, clearSuggestions],
	);

	/** Resolves with undefined if the text was changed meanwhile or the place can't be loaded. */
	const fetchPlace = useCallback(
		async ({ place_id }: PlaceSuggestion): Promise<ParsedPlace | undefined> => {
			clearSuggestions();
			inputNumber.current += 1;
			const ownInputNumber = inputNumber.current;
			const sessiontoken = sessionToken.current ?? "";
			sessionToken.current = undefined;
			const details = await requestPlaces<{ result?: PlaceDetails }>("details", {
				placeid: place_id,
				sessiontoken,
				fields: "address_component,geometry,place_id",
			}).catch(() => undefined);
			if (ownInputNumber !== inputNumber.current || !details?.result) return undefined;
			return parsePlaceSelection(details.result);
		},
		[clearSuggestions],
	);

	return { suggestions, isSearching, search, fetchPlace, clearSuggestions, updateLocation };
}
