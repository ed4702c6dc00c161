import { BatteryState, getPowerStateAsync } from "expo-battery";
import type { Power, PowerState } from "./types";

const names: Partial<Record<BatteryState, PowerState["batteryState"]>> = {
	[BatteryState.CHARGING]: "charging",
	[BatteryState.FULL]: "full",
	[BatteryState.UNPLUGGED]: "unplugged",
};

export const power: Power = {
	async read() {
		const { batteryLevel, batteryState, lowPowerMode } = await getPowerStateAsync();
		return { batteryLevel, batteryState: names[batteryState] ?? "unknown", lowPowerMode };
	},
};

export type { PowerState } from "./types";
