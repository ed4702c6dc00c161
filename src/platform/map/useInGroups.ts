import { useEffect, useRef, useState } from "react";
import type { Pin } from "./types";

const GROUP = 20;
const PAUSE = 50;

/**
 * The map takes a snapshot of each new pin, and hundreds at once would freeze a slow phone for seconds. So new
 * pins are added in groups, with pauses in which the phone can respond. Existing pins stay.
 */
export function useInGroups(pins: readonly Pin[]): readonly Pin[] {
	const standing = useRef<ReadonlySet<string>>(new Set());
	const [, goOn] = useState(0);
	let room = GROUP;
	const shown = pins.filter(({ key }) => standing.current.has(key) || room-- > 0);
	useEffect(() => {
		standing.current = new Set(shown.map(({ key }) => key));
		if (shown.length === pins.length) return;
		const timer = setTimeout(() => goOn((turn) => turn + 1), PAUSE);
		return () => clearTimeout(timer);
	});
	return shown;
}
