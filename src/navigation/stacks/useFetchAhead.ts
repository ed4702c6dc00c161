import { useEffect } from "react";
import { idle } from "@/utils/idle";
import { pause } from "@/utils/pause";
import type { RouteName } from "../routes";
import { featureRoutes } from "./featureRoutes";

/** Without a network the screen asks again when it opens. */
export async function fetchScreen(name: RouteName): Promise<void> {
	for (const route of featureRoutes) {
		if (route.name === name) await route.screen.fetch?.().catch(() => undefined);
	}
}

/** Whoever has just come may press at once, and then the first screen counts alone. */
const PAUSE = 1000;

/** Fetches the code of the likely next screens while the app is idle, one after the other. */
export function useFetchAhead(names: readonly RouteName[]): void {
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
