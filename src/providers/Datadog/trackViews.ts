import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";

/** Where a monitoring service would begin to follow the screens. */
export function startTrackingViews(
	_navigator: NavigationContainerRef<ParamListBase> | null,
): void {}
