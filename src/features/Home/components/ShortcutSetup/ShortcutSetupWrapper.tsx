import { lazy, Suspense, useEffect, useState } from "react";

const ShortcutSetup = lazy(async () => ({
	default: (await import("./ShortcutSetup")).ShortcutSetup,
}));

const SHORTCUT_SETUP_DELAY_MS = 1000;

/** Delays the icon's menu until the user has seen the day. */
export function ShortcutSetupWrapper() {
	const [isDue, setIsDue] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsDue(true), SHORTCUT_SETUP_DELAY_MS);
		return () => clearTimeout(timer);
	}, []);
	return isDue ? (
		<Suspense fallback={null}>
			<ShortcutSetup />
		</Suspense>
	) : null;
}
