import { useEffect, useRef } from "react";
import { announce } from "../platform/announce";

/**
 * For a state that a screen shows only by colours or different buttons. Announces the text when it changes, but not
 * when the screen opens. Undefined means that the state isn't known yet.
 */
export function useAnnounceChange(stateText: string | undefined): void {
	const previousTextRef = useRef<string>(undefined);
	useEffect(() => {
		if (!stateText) return;
		if (previousTextRef.current && previousTextRef.current !== stateText) announce(stateText);
		previousTextRef.current = stateText;
	}, [stateText]);
}
