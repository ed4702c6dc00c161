import { type ReactNode, startTransition, useEffect, useState } from "react";

interface Props {
	children: () => ReactNode;
	/** Skips the delay, if the content is needed at once. */
	immediately?: boolean;
}

/**
 * Renders content that the first frame doesn't show after that frame, in an interruptible transition.
 * `children` is a function, so that its code isn't evaluated earlier either.
 */
export function AfterFirstFrame({ children, immediately = false }: Props) {
	const [isFirstFrameOver, setIsDue] = useState(immediately);
	useEffect(() => startTransition(() => setIsDue(true)), []);
	return isFirstFrameOver || immediately ? children() : null;
}
