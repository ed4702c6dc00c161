import { useEffect } from "react";
import { idle } from "@/utils/idle";
import type { RouteName } from "../routes";
import { featureRoutes } from "./featureRoutes";

/** Fetches the code of the likely next screens while the app is idle, one after the other. */
export function useFetchAhead(names: readonly RouteName[]): void {
	useEffect(() => {
		let isWanted = true;
		const fetchAll = async () => {
			for (const { screen } of names.flatMap((name) =>
				featureRoutes.filter((r) => r.name === name),
			)) {
				await idle();
				if (!isWanted) return;
				// Without a network the screen asks again when it opens.
				await screen.fetch?.().catch(() => undefined);
			}
		};
		void fetchAll();
		return () => {
			isWanted = false;
		};
	}, [names]);
}
