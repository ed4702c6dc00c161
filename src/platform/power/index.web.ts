import { outside } from "../outside";
import type { Power, PowerState } from "./types";

declare module "../outside" {
	interface Questions {
		"how full is the battery?": PowerState;
	}
}

export const power: Power = {
	read: () =>
		outside.ask("how full is the battery?", {
			batteryLevel: 0.8,
			batteryState: "unplugged",
			lowPowerMode: false,
		}),
	keepAwake() {
		// A hidden page gets no lock, and needs none.
		const lock = globalThis.navigator?.wakeLock?.request("screen").catch(() => undefined);
		return () => void lock?.then((held) => held?.release());
	},
};

export type { PowerState } from "./types";
