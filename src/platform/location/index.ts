import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from "expo-location";
import { requestPermission } from "./requestPermission";
import type { Location } from "./types";

const MINUTE = 60_000;

export const location: Location = {
	requestPermission,

	async position() {
		const known = await getLastKnownPositionAsync({ maxAge: MINUTE });
		if (known) return known.coords;
		let timeout: ReturnType<typeof setTimeout> | undefined;
		const tooLate = new Promise<never>((_, reject) => {
			timeout = setTimeout(() => reject(new Error("No position within a minute")), MINUTE);
		});
		const reading = getCurrentPositionAsync({ accuracy: Accuracy.High });
		try {
			return (await Promise.race([reading, tooLate])).coords;
		} finally {
			clearTimeout(timeout);
		}
	},
};

export type { Coordinates } from "./types";
