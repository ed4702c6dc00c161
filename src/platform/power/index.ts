import { BatteryState, getPowerStateAsync } from "expo-battery";
import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { Power, PowerState } from "./types";

const names: Partial<Record<BatteryState, PowerState["batteryState"]>> = {
	[BatteryState.CHARGING]: "charging",
	[BatteryState.FULL]: "full",
	[BatteryState.UNPLUGGED]: "unplugged",
};

let wishes = 0;
/** An Android without the app's window takes none back, and then heeds no new one beside it. */
const leftOver: string[] = [];

export const power: Power = {
	async read() {
		const { batteryLevel, batteryState, lowPowerMode } = await getPowerStateAsync();
		return { batteryLevel, batteryState: names[batteryState] ?? "unknown", lowPowerMode };
	},
	keepAwake() {
		const name = `wish ${++wishes}`;
		for (const old of leftOver.splice(0)) deactivateKeepAwake(old).catch(() => undefined);
		// An app that is just being closed has no screen any more.
		activateKeepAwakeAsync(name).catch(() => undefined);
		return () => void deactivateKeepAwake(name).catch(() => void leftOver.push(name));
	},
};

export type { PowerState } from "./types";
