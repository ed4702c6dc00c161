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
};

export type { PowerState } from "./types";
