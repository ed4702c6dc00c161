import { type PropsWithChildren, useLayoutEffect, useState } from "react";

/** For each window, the function that shows the app in it. Only the first window shows the app. */
const showAppCallbacks: (() => void)[] = [];

/** A time limit in case the old window's unmounting is never reported. */
const UNMOUNT_TIMEOUT_MS = 1000;

/**
 * Android creates a new window after a change of the text size or language, and unmounts the old one only afterwards.
 * That would clear the state that both share, such as the navigation ref. So the new window waits until the old one is
 * gone.
 */
export function OneWindow({ children }: PropsWithChildren) {
	const [isAppVisible, setIsAppVisible] = useState(showAppCallbacks.length === 0);
	useLayoutEffect(() => {
		const showApp = () => setIsAppVisible(true);
		showAppCallbacks.push(showApp);
		const timer = setTimeout(showApp, UNMOUNT_TIMEOUT_MS);
		return () => {
			clearTimeout(timer);
			showAppCallbacks.splice(showAppCallbacks.indexOf(showApp), 1);
			showAppCallbacks[0]?.();
		};
	}, []);
	return isAppVisible ? children : null;
}
