import { type PropsWithChildren, startTransition, useEffect, useState } from "react";

/** For what the first frame doesn't show: it is set up once that frame stands, where a touch can come between. */
export function AfterFirstFrame({ children }: PropsWithChildren) {
	const [isDue, setIsDue] = useState(false);
	useEffect(() => startTransition(() => setIsDue(true)), []);
	return isDue ? children : null;
}
