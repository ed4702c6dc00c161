import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from "expo-location";
import { inTime } from "@/utils/inTime";
import { requestPermission } from "./requestPermission";
import type { Location } from "./types";

const MINUTE = 60_000;

export const location: Location = {
	requestPermission,

	async position() {
		const known = await getLastKnownPositionAsync({ maxAge: MINUTE });
		if (known) return known.coords;
		const reading = getCurrentPositionAsync({ accuracy: Accuracy.High });
		return (await inTime(reading, MINUTE)).coords;
	},
};

export type { Coordinates } from "./types";
