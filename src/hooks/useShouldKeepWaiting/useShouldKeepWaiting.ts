import { useEffect, useState } from "react";

const LONGEST_WAIT_MS = 5000;

/**
 * Whether to go on waiting for data that a form or a link can do without, such as defaults: five seconds at most, each
 * time that it loads.
 */
export function useShouldKeepWaiting(isLoading: boolean): boolean {
	const [hasTimedOut, setHasTimedOut] = useState(false);
	useEffect(() => {
		if (!isLoading) return;
		const timer = setTimeout(() => setHasTimedOut(true), LONGEST_WAIT_MS);
		return () => {
			clearTimeout(timer);
			setHasTimedOut(false);
		};
	}, [isLoading]);
	return isLoading && !hasTimedOut;
}
