import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";

interface RefetchOnFocus {
	refetch: () => Promise<unknown>;
	/** The query holds data or an error: a first load that is still running needs no second one. */
	hasResult: boolean;
}

/** A large answer keeps the phone busy for a moment, which would stop the screen halfway in. */
const TRANSITION = 400;

/** Fetches what a screen shows anew each time that one returns to it, once it stands. */
export function useRefetchOnFocus(query: RefetchOnFocus): void {
	const latest = useLatest(query);
	// The callback never changes, or every answer would start the next fetch.
	useFocusEffect(
		useCallback(() => {
			if (!latest.current.hasResult) return;
			// A failure is told by the query itself.
			const timer = setTimeout(() => latest.current.refetch().catch(() => undefined), TRANSITION);
			return () => clearTimeout(timer);
		}, []),
	);
}
