import { type PropsWithChildren, useLayoutEffect, useState } from "react";

/** For each window, a function that shows the app in it. Only the first window shows it. */
const windows: (() => void)[] = [];

/** A time limit in case the old window's unmounting is never reported, in milliseconds. */
const PATIENCE = 1000;

/**
 * Android creates a new window after a change of the text size or language, and unmounts the old one only afterwards.
 * That would clear the state that both share, such as the navigation ref. So the new window waits until the old one is
 * gone.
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
