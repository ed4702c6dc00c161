import { Platform } from "react-native";
import { links } from "@/platform/links";
import { safeLink } from "@/tessaline";

/** Calls a number; iOS asks first. A phone that can't call does nothing. */
export function dial(number: string): void {
	const address = safeLink(`${Platform.OS === "ios" ? "telprompt" : "tel"}:${number}`);
	if (address) links.openURL(address).catch(() => undefined);
}
