import { type ComponentType, useSyncExternalStore } from "react";
import type { ViewProps } from "react-native";
import { getHidingView, screenSharing } from "./sharing";

/** The component that hides its children from a support agent; undefined while no agent is connected. */
export function useHidingView(): ComponentType<ViewProps> | undefined {
	const sharingState = useSyncExternalStore(screenSharing.listen, screenSharing.state);
	return sharingState === "none" ? undefined : getHidingView();
}
