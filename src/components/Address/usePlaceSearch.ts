import { useCallback, useEffect, useRef, useState } from "react";
import { useLocation } from "@/hooks/useLocation";
import { randomUUID } from "@/platform/uuid";
import { useLatest } from "@/utils/useLatest";
import type { ParsedPlace } from "./parsePlaceSelection";
import { fetchPlaceDetails, type PlaceSuggestion, searchPlaces } from "./placeRequests";

const SEARCH_DEBOUNCE_MS = 500;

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
			const currentSessionToken = sessionToken.current;
			debounceTimer.current = setTimeout(async () => {
				setIsSearching(true);
				const newSuggestions = await searchPlaces({
					text,
					sessionToken: currentSessionToken,
					channel,
					location: latestLocation.current,
				});
				if (ownSearchNumber !== searchNumber.current) return;
				setIsSearching(false);
				setSuggestions(newSuggestions);
			}, SEARCH_DEBOUNCE_MS);
		},
		[channel, clearSuggestions],
	);

	/** Resolves with undefined if the text was changed meanwhile or the place can't be loaded. */
	const fetchPlace = useCallback(
		async (suggestion: PlaceSuggestion): Promise<ParsedPlace | undefined> => {
			clearSuggestions();
			inputNumber.current += 1;
			const ownInputNumber = inputNumber.current;
			const finishedSessionToken = sessionToken.current ?? "";
			sessionToken.current = undefined;
			const place = await fetchPlaceDetails(suggestion, finishedSessionToken);
			return ownInputNumber === inputNumber.current ? place : undefined;
		},
		[clearSuggestions],
	);

	return { suggestions, isSearching, search, fetchPlace, clearSuggestions, updateLocation };
}
