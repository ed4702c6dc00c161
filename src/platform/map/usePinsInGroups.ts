import { useEffect, useRef, useState } from "react";
import type { Pin } from "./types";

const GROUP_SIZE = 20;
const GROUP_PAUSE_MS = 50;

/**
 * The map takes a snapshot of each new pin, and hundreds at once would freeze a slow phone for seconds. So new
 * pins are added in groups, with pauses in which the phone can respond. Existing pins stay.
 */
export function usePinsInGroups(pins: readonly Pin[]): readonly Pin[] {
	const mapPinKeysRef = useRef<ReadonlySet<string>>(new Set());
	const [, goOn] = useState(0);
	let room = GROUP_SIZE;
	const visiblePins = pins.filter(({ key }) => mapPinKeysRef.current.has(key) || room-- > 0);
	useEffect(() => {
		mapPinKeysRef.current = new Set(visiblePins.map(({ key }) => key));
		if (visiblePins.length === pins.length) return;
		const timer = setTimeout(() => goOn((turn) => turn + 1), GROUP_PAUSE_MS);
		return () => clearTimeout(timer);
	});
	return visiblePins;
}
