import { Platform } from "react-native";
import { links } from "@/platform/links";
import { safeLink } from "@/tessaline";

/** Calls a number; iOS asks first. Does nothing on a device that can't call. */
export function dial(number: string): void {
	const telephoneLink = safeLink(`${Platform.OS === "ios" ? "telprompt" : "tel"}:${number}`);
	if (telephoneLink) links.openURL(telephoneLink).catch(() => undefined);
}
