import { type ReactNode, startTransition, useEffect, useState } from "react";

interface Props {
	children: () => ReactNode;
	/** True where it is needed at once after all. */
	atOnce?: boolean;
}

/**
 * For what the first frame doesn't show: it is set up once that frame stands, where a touch can come between.
 * A function gives it, so that its code isn't run any earlier either.
 */
export function AfterFirstFrame({ children, atOnce = false }: Props) {
	const [isDue, setIsDue] = useState(atOnce);
	useEffect(() => startTransition(() => setIsDue(true)), []);
	return isDue || atOnce ? children() : null;
}
