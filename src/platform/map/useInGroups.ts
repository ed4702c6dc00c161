import { useEffect, useRef, useState } from "react";
import type { Pin } from "./types";

const GROUP = 20;
const PAUSE = 50;

/**
 * Each pin is a drawing of its own, of which the map takes a picture: hundreds at once would halt a cheap phone for
 * seconds. So new ones come in groups, between which it answers. Those that stand there already stay.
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
