import type { LinkingOptions, ParamListBase } from "@react-navigation/native";
import { navigationRef } from "../routes";
import { addressOf, stateOf } from "./browserAddress";

export const linking: LinkingOptions<ParamListBase> = {
	prefixes: [],
	getPathFromState: addressOf,
	getStateFromPath: stateOf,
};

/**
 * The browser's back button still knows the addresses from before somebody signed in or out. Their screens
 * can't open now, so the address of the open one is put back.
 */
function keepAddress(): void {
	const root = navigationRef.getRootState();
	const wanted = stateOf(location.pathname)?.routes[0]?.name;
	if (root && wanted && !root.routeNames.includes(wanted))
		history.replaceState(history.state, "", addressOf(root));
}

// React Navigation looks at the address first.
globalThis.addEventListener?.("popstate", () => setTimeout(keepAddress));
