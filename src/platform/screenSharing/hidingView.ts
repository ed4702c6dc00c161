import { type ComponentType, useSyncExternalStore } from "react";
import type { ViewProps } from "react-native";
import { getHidingView, screenSharing } from "./sharing";

/** The view to put around what an agent mustn't see; nothing as long as there is no agent. */
export function useHidingView(): ComponentType<ViewProps> | undefined {
	const state = useSyncExternalStore(screenSharing.listen, screenSharing.state);
	return state === "none" ? undefined : getHidingView();
}
