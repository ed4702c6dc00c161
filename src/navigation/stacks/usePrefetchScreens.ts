import { useEffect } from "react";
import { waitUntilIdle } from "@/utils/idle";
import { pause } from "@/utils/pause";
import type { RouteName } from "../routes";
import { featureRoutes } from "./featureRoutes";

/** Loads a screen's code. Errors are ignored, since the screen loads it again when it opens. */
export async function fetchScreen(name: RouteName): Promise<void> {
	for (const route of featureRoutes) {
		if (route.name === name) await route.screen.fetch?.().catch(() => undefined);
	}
}

/** A pause after the first screen, so that it can respond to an early tap. */
const FIRST_SCREEN_PAUSE_MS = 1000;

/** Loads the code of the likely next screens one by one, while the app is idle. */
export function usePrefetchScreens(names: readonly RouteName[]): void {
	useEffect(() => {
		let isMounted = true;
		const fetchAll = async () => {
			for (const name of names) {
				await waitUntilIdle();
				if (!isMounted) return;
				await fetchScreen(name);
				if (name === names[0]) await pause(FIRST_SCREEN_PAUSE_MS);
			}
		};
		void fetchAll();
		return () => {
			isMounted = false;
		};
	}, [names]);
}
