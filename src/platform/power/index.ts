import { BatteryState, getPowerStateAsync } from "expo-battery";
import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { Power, PowerState } from "./types";

const names: Partial<Record<BatteryState, PowerState["batteryState"]>> = {
	[BatteryState.CHARGING]: "charging",
	[BatteryState.FULL]: "full",
	[BatteryState.UNPLUGGED]: "unplugged",
};

let wishes = 0;
/**
 * Without a window Android can't release a wake lock, and then ignores new ones while the old one remains. So
 * these are released before the next one.
 */
const leftOver: string[] = [];

export const power: Power = {
	async read() {
		const { batteryLevel, batteryState, lowPowerMode } = await getPowerStateAsync();
		return { batteryLevel, batteryState: names[batteryState] ?? "unknown", lowPowerMode };
	},
	keepAwake() {
		const name = `wish ${++wishes}`;
		for (const old of leftOver.splice(0)) deactivateKeepAwake(old).catch(() => undefined);
		// Fails while the app is being closed, since there is no window.
		activateKeepAwakeAsync(name).catch(() => undefined);
		return () => void deactivateKeepAwake(name).catch(() => void leftOver.push(name));
	},
};

export type { PowerState } from "./types";
