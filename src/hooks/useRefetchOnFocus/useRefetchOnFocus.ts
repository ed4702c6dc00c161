import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";

interface RefetchOnFocus {
	refetch: () => Promise<unknown>;
	/** The query has data or an error. A first load that is still running needs no refetch. */
	hasResult: boolean;
}

/** Waits for the screen's transition: handling a large answer blocks the phone, and the animation would stutter. */
const TRANSITION_MS = 400;

/** Refetches a screen's data each time the user returns to it, after the transition. */
export function useRefetchOnFocus(query: RefetchOnFocus): void {
	const queryRef = useLatest(query);
	// The callback must be stable, or every result would trigger the next fetch.
	useFocusEffect(
		useCallback(() => {
			if (!queryRef.current.hasResult) return;
			// The query shows its own error.
			const timer = setTimeout(
				() => queryRef.current.refetch().catch(() => undefined),
				TRANSITION_MS,
			);
			return () => clearTimeout(timer);
		}, []),
	);
}
