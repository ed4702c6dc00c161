import { BatteryState, getPowerStateAsync } from "expo-battery";
import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { Power, PowerState } from "./types";

const names: Partial<Record<BatteryState, PowerState["batteryState"]>> = {
	[BatteryState.CHARGING]: "charging",
	[BatteryState.FULL]: "full",
	[BatteryState.UNPLUGGED]: "unplugged",
};

let wishes = 0;

export const power: Power = {
	async read() {
		const { batteryLevel, batteryState, lowPowerMode } = await getPowerStateAsync();
		return { batteryLevel, batteryState: names[batteryState] ?? "unknown", lowPowerMode };
	},
	keepAwake() {
		const name = `wish ${++wishes}`;
		// An app that is just being closed has no screen any more.
		activateKeepAwakeAsync(name).catch(() => undefined);
		return () => void deactivateKeepAwake(name).catch(() => undefined);
	},
};

export type { PowerState } from "./types";
