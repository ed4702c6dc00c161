import { useEffect, useState } from "react";

/** In milliseconds. */
const LIMIT = 5000;

/**
 * Whether to go on waiting for data that a form can do without, such as defaults: five seconds at most. What comes
 * later is filled in.
 */
export function usePatience(isWaiting: boolean): boolean {
	const [isOver, setIsOver] = useState(false);
	useEffect(() => {
		if (!isWaiting) return;
		const timer = setTimeout(() => setIsOver(true), LIMIT);
		return () => clearTimeout(timer);
	}, [isWaiting]);
	return isWaiting && !isOver;
}
