import { requestForegroundPermissionsAsync } from "expo-location";
import type { Location } from "./types";

/** iPhones show the reason that the app was built with. */
export const requestPermission: Location["requestPermission"] = async () =>
	(await requestForegroundPermissionsAsync()).status;
