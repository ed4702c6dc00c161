import { useEffect, useRef, useState } from "react";
import type { Pin } from "./types";

const GROUP_SIZE = 20;
const GROUP_PAUSE_MS = 50;

/**
 * The map takes a snapshot of each new pin, and hundreds at once would freeze a slow phone for seconds. So new
 * pins are added in groups, with pauses in which the phone can respond. Existing pins stay.
 */
export function usePinsInGroups(pins: readonly Pin[]): readonly Pin[] {
	const addedKeysRef = useRef<ReadonlySet<string>>(new Set());
	const [, setGroupCount] = useState(0);
	const newPins = pins.filter(({ key }) => !addedKeysRef.current.has(key));
	const laterPins = new Set(newPins.slice(GROUP_SIZE));
	const visiblePins = pins.filter((pin) => !laterPins.has(pin));
	useEffect(() => {
		addedKeysRef.current = new Set(visiblePins.map(({ key }) => key));
		if (laterPins.size === 0) return;
		// Renders again, which adds the next group.
		const timer = setTimeout(() => setGroupCount((count) => count + 1), GROUP_PAUSE_MS);
		return () => clearTimeout(timer);
	});
	return visiblePins;
}
