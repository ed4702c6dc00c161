import { type PropsWithChildren, useLayoutEffect, useState } from "react";

/** For each window, a function that shows the app in it. Only the first window shows it. */
const showAppInWindows: (() => void)[] = [];

/** A time limit in case the old window's unmounting is never reported, in milliseconds. */
const UNMOUNT_TIMEOUT_MS = 1000;

/**
 * Android creates a new window after a change of the text size or language, and unmounts the old one only afterwards.
 * That would clear the state that both share, such as the navigation ref. So the new window waits until the old one is
 * gone.
 */
export function OneWindow({ children }: PropsWithChildren) {
	const [isAppVisible, setIsAppVisible] = useState(showAppInWindows.length === 0);
	useLayoutEffect(() => {
		const showApp = () => setIsAppVisible(true);
		showAppInWindows.push(showApp);
		const timer = setTimeout(showApp, UNMOUNT_TIMEOUT_MS);
		return () => {
			clearTimeout(timer);
			showAppInWindows.splice(showAppInWindows.indexOf(showApp), 1);
			showAppInWindows[0]?.();
		};
	}, []);
	return isAppVisible ? children : null;
}
