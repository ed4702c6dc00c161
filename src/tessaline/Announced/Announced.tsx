import { useEffect } from "react";
import { Platform, View, type ViewProps } from "react-native";
import { announce } from "../platform/announce";
import { readText } from "./readText";

/** iPhones know no live regions, and Androids would say a live region's text a second time. */
const liveRegion: ViewProps =
	Platform.OS === "web" ? { accessibilityRole: "alert", accessibilityLiveRegion: "polite" } : {};

/** Says it aloud on phones when it appears and whenever it changes. */
export function useAnnouncement(message: string | undefined): void {
	useEffect(() => {
		if (message) announce(message, true);
	}, [message]);
}

/**
 * Around the words that tell how something went: they are said aloud when they appear and when they change,
 * wherever the person is. What stands on a screen from the start doesn't belong in here.
 */
export function Announced(view: Omit<ViewProps, "accessibilityLiveRegion">) {
	useAnnouncement(readText(view.children));
	return <View {...liveRegion} {...view} />;
}
