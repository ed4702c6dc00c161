import type { LinkingOptions, ParamListBase } from "@react-navigation/native";
import { navigationRef } from "../routes";
import { addressOf, stateOf } from "./browserAddress";

export const linking: LinkingOptions<ParamListBase> = {
	prefixes: [],
	getPathFromState: addressOf,
	getStateFromPath: stateOf,
};

/**
 * The browser's history still has addresses from before a sign-in or logout. Their screens can't open now, so the
 * current screen's address is restored.
 */
function restoreAddress(): void {
	const root = navigationRef.getRootState();
	const addressedRoute = stateOf(location.pathname)?.routes[0]?.name;
	if (root && addressedRoute && !root.routeNames.includes(addressedRoute))
		history.replaceState(history.state, "", addressOf(root));
}

// Runs after React Navigation has handled the event.
globalThis.addEventListener?.("popstate", () => setTimeout(restoreAddress));
