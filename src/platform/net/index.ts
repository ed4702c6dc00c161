import NetInfo from "@react-native-community/netinfo";
import { settings } from "../settings";
import type { Net } from "./types";

// Whether the internet can be reached is asked of our own service, not of a stranger's server.
NetInfo.configure({
	reachabilityUrl: `${settings.HTTP_ENDPOINT}/api`,
	reachabilityMethod: "HEAD",
	reachabilityTest: async () => true,
	// Android asks Google, which some networks keep out.
	useNativeReachability: false,
});

export const net: Net = {
	listen: (listener) => NetInfo.addEventListener(listener),
};

export type { NetworkState } from "./types";
