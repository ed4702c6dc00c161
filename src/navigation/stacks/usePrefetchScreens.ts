import { useEffect } from "react";
import { idle } from "@/utils/idle";
import { pause } from "@/utils/pause";
import type { RouteName } from "../routes";
import { featureRoutes } from "./featureRoutes";

/** Loads a screen's code. Errors are ignored, since the screen loads it again when it opens. */
export async function fetchScreen(name: RouteName): Promise<void> {
	for (const route of featureRoutes) {
		if (route.name === name) await route.screen.fetch?.().catch(() => undefined);
	}
}

/** Waits, so that the first screen can respond to an early tap. */
const PAUSE = 1000;

/** Loads the code of the likely next screens one by one, while the app is idle. */
export function usePrefetchScreens(names: readonly RouteName[]): void {
	useEffect(() => {
		let isWanted = true;
		const fetchAll = async () => {
			for (const name of names) {
				await idle();
				if (!isWanted) return;
				await fetchScreen(name);
				if (name === names[0]) await pause(PAUSE);
			}
		};
		void fetchAll();
		return () => {
			isWanted = false;
		};
	}, [names]);
}
