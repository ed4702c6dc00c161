import { type PropsWithChildren, useLayoutEffect, useState } from "react";

/** What lets each window show the app. The first one does. */
const windows: (() => void)[] = [];

/** Should the phone never tell that the old one is gone. */
const PATIENCE = 1000;

/**
 * An Android draws its window anew for another text size or language, and takes the old one away only after that. What
 * both share, such as the way to other screens, would go with it: so the new one waits for that moment.
 */
export function OneWindow({ children }: PropsWithChildren) {
	const [isShown, setIsShown] = useState(windows.length === 0);
	useLayoutEffect(() => {
		const show = () => setIsShown(true);
		windows.push(show);
		const timer = setTimeout(show, PATIENCE);
		return () => {
			clearTimeout(timer);
			windows.splice(windows.indexOf(show), 1);
			windows[0]?.();
		};
	}, []);
	return isShown ? children : null;
}
