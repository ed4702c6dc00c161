import { useEffect, useState } from "react";

/** In milliseconds. */
const LIMIT = 5000;

/**
 * Whether to go on waiting for data that a form or a link can do without, such as defaults: five seconds at most, each
 * time.
 */
export function useShouldKeepWaiting(isWaiting: boolean): boolean {
	const [isOver, setIsOver] = useState(false);
	useEffect(() => {
		if (!isWaiting) return;
		const timer = setTimeout(() => setIsOver(true), LIMIT);
		return () => {
			clearTimeout(timer);
			setIsOver(false);
		};
	}, [isWaiting]);
	return isWaiting && !isOver;
}
