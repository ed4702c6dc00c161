import { Platform } from "react-native";
import { links } from "@/platform/links";

/** Calls a number; iOS asks first. A phone that can't call does nothing. */
export function dial(number: string): void {
	links.openURL(`${Platform.OS === "ios" ? "telprompt" : "tel"}:${number}`).catch(() => undefined);
}
