import { useEffect, useRef } from "react";
import { sayAloud } from "../platform/sayAloud";

/**
 * For a state that a screen shows only by colours or different buttons. Announces `words` when they change, but not
 * when the screen opens. Undefined means that the state isn't known yet.
 */
export function useAnnounceChange(words: string | undefined): void {
	const last = useRef<string>(undefined);
	useEffect(() => {
		if (!words) return;
		if (last.current && last.current !== words) sayAloud(words);
		last.current = words;
	}, [words]);
}
