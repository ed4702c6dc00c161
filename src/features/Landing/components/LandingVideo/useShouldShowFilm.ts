import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** The film loads after the buttons, since the app's start needs the connection for itself. */
const FILM_DELAY_MS = 1500;

/** False until the app has started, and for users who prefer reduced motion: for them, the film isn't even loaded. */
export function useShouldShowFilm(): boolean {
	const [shouldShowFilm, setShouldShowFilm] = useState(false);
	useEffect(() => {
		const showUnlessMotionReduced = () => {
			AccessibilityInfo.isReduceMotionEnabled().then(
				(isMotionReduced) => setShouldShowFilm(!isMotionReduced),
				// If the phone doesn't say, the still drawing stays.
				() => undefined,
			);
		};
		const timer = setTimeout(showUnlessMotionReduced, FILM_DELAY_MS);
		return () => clearTimeout(timer);
	}, []);
	return shouldShowFilm;
}
