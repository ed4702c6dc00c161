import {
	Accuracy,
	getCurrentPositionAsync,
	getForegroundPermissionsAsync,
	getLastKnownPositionAsync,
} from "expo-location";
import { inTime } from "@/utils/inTime";
import { requestPermission } from "./requestPermission";
import type { Location } from "./types";

const MINUTE = 60_000;

export const location: Location = {
	requestPermission,

	async hasPermission() {
		const { granted, android } = await getForegroundPermissionsAsync();
		return granted && (!android || android.accuracy === "fine");
	},

	async position() {
		const known = await getLastKnownPositionAsync({ maxAge: MINUTE });
		if (known) return known.coords;
		const reading = getCurrentPositionAsync({ accuracy: Accuracy.High });
		return (await inTime(reading, MINUTE)).coords;
	},
};

export type { Coordinates } from "./types";
