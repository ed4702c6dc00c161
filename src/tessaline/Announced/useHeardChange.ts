import { useEffect, useRef } from "react";
import { sayAloud } from "../platform/sayAloud";

/**
 * For what a screen shows by other buttons or colours alone: the words for how it stands are said aloud
 * when they change, but not when the screen opens. Without words it isn't known yet.
 */
export function useHeardChange(words: string | undefined): void {
	const last = useRef<string>(undefined);
	useEffect(() => {
		if (!words) return;
		if (last.current && last.current !== words) sayAloud(words);
		last.current = words;
	}, [words]);
}
