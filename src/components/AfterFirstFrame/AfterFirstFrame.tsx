import { type ReactNode, startTransition, useEffect, useState } from "react";

/**
 * For what the first frame doesn't show: it is set up once that frame stands, where a touch can come between.
 * A function gives it, so that its code isn't run any earlier either.
 */
export function AfterFirstFrame({ children }: { children: () => ReactNode }) {
	const [isDue, setIsDue] = useState(false);
	useEffect(() => startTransition(() => setIsDue(true)), []);
	return isDue ? children() : null;
}
