import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";

/** Tells the monitoring which screen is shown; its own work fills it. */
export function startTrackingViews(
	_navigator: NavigationContainerRef<ParamListBase> | null,
): void {}
