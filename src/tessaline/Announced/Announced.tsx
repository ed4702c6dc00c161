import { useEffect } from "react";
import { Platform, View, type ViewProps } from "react-native";
import { announceOnPhone } from "../platform/announceOnPhone";
import { readText } from "./readText";

/** iOS has no live regions, and Android would announce a live region's text twice. */
const liveRegion: ViewProps =
	Platform.OS === "web" ? { accessibilityRole: "alert", accessibilityLiveRegion: "polite" } : {};

/** On phones, announces the message when it appears and whenever it changes. */
export function useAnnouncement(message: string | undefined): void {
	useEffect(() => {
		if (message) announceOnPhone(message, { isFinishedFirst: true });
	}, [message]);
}

/**
 * Wraps text that reports an outcome: screen readers announce it when it appears or changes, wherever their focus is.
 * Don't use it for text that is on the screen from the start.
 */
export function Announced(viewProps: Omit<ViewProps, "accessibilityLiveRegion">) {
	useAnnouncement(readText(viewProps.children));
	return <View {...liveRegion} {...viewProps} />;
}
