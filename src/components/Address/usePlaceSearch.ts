import { useCallback, useEffect, useRef, useState } from "react";
import { useLocation } from "@/hooks/useLocation";
import { getAccessToken } from "@/modules/Authentication/tokens";
import { randomUUID } from "@/platform/uuid";
import { fetchWithTimeout } from "@/utils/network";
import { BASE_URI } from "@/utils/service";
import { useLatest } from "@/utils/useLatest";
import { type ParsedPlace, type PlaceDetails, parsePlaceSelection } from "./parsePlaceSelection";

interface PlaceSuggestion {
	place_id: string;
	description: string;
}

/** The debounce, in milliseconds. */
const PAUSE = 500;
const TIME_LIMIT = 20_000;
/** In metres. Places within it are suggested first. */
const RADIUS = "2000";

async function ask<Answer>(path: string, parameters: Record<string, string>): Promise<Answer> {
	// A new token for each request, since a form may stay open longer than a token is valid.
	const token = await getAccessToken();
	const address = `${BASE_URI}/deprecated_google_proxy/place/${path}/json?${new URLSearchParams(parameters)}`;
	const headers = { Authorization: `Bearer ${token ?? ""}` };
	return fetchWithTimeout(address, { headers }, TIME_LIMIT, (answer) => answer.json());
}

/** Suggests places for a typed text. `channel` identifies the form for the service. */
export function usePlaceSearch(channel: number) {
	const { lastLocation, updateLocation } = useLocation();
	const near = useLatest(lastLocation);
	const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
	const [isSearching, setIsSearching] = useState(false);
	/** For the provider, a search and its pick are one session. The next letter starts a new one. */
	const session = useRef<string>(undefined);
	/** Counts changes of the text, so that an answer to an older text is dropped. */
	const change = useRef(0);
	/** Like `change`, but not for a lost focus: the details of a picked place may arrive after that. */
	const typed = useRef(0);
	const lastText = useRef("");
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(timer.current), []);

	const clear = useCallback(() => {
		change.current++;
		clearTimeout(timer.current);
		setSuggestions([]);
		setIsSearching(false);
	}, []);

	const search = useCallback(
		(text: string) => {
			// A field that is left drops the space at its end.
			if (text.trim() === lastText.current) return;
			lastText.current = text.trim();
			clearTimeout(timer.current);
			typed.current++;
			const mine = ++change.current;
			if (!text.trim()) return clear();
			session.current ??= randomUUID();
			const sessiontoken = session.current;
			timer.current = setTimeout(async () => {
				setIsSearching(true);
				const { latitude, longitude } = near.current ?? {};
				const around =
					latitude !== undefined && longitude !== undefined
						? { location: `${latitude},${longitude}`, radius: RADIUS }
						: undefined;
				// Without suggestions, the user types the address.
				const answer = await ask<{ predictions?: PlaceSuggestion[] }>("autocomplete", {
					input: text,
					language: "en",
					sessiontoken,
					channel: String(channel),
					...around,
				}).catch(() => undefined);
				if (mine !== change.current) return;
				setIsSearching(false);
				setSuggestions(answer?.predictions ?? []);
			}, PAUSE);
		},
		[channel, clear],
	);

	/** Resolves with undefined if the text was changed meanwhile or the place can't be loaded. */
	const pick = useCallback(
		async ({ place_id }: PlaceSuggestion): Promise<ParsedPlace | undefined> => {
			clear();
			const mine = ++typed.current;
			const sessiontoken = session.current ?? "";
			session.current = undefined;
			const answer = await ask<{ result?: PlaceDetails }>("details", {
				placeid: place_id,
				sessiontoken,
				fields: "address_component,geometry,place_id",
			}).catch(() => undefined);
			if (mine !== typed.current || !answer?.result) return undefined;
			return parsePlaceSelection(answer.result);
		},
		[clear],
	);

	return { suggestions, isSearching, search, pick, clear, updateLocation };
}
