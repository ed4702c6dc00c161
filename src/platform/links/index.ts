import { Linking } from "react-native";
import type { Links } from "./types";

export const links: Links = {
	canOpenURL: (url) => Linking.canOpenURL(url),
	openURL: (url) => Linking.openURL(url),
};

export type { Links } from "./types";
