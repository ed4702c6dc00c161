export interface PowerState {
	/** From 0 to 1; -1 if unknown. */
	batteryLevel: number;
	batteryState: "charging" | "full" | "unplugged" | "unknown";
	lowPowerMode: boolean;
}

export interface Power {
	read(): Promise<PowerState>;
	/** Keeps the screen on until the returned function is called. */
	keepAwake(): () => void;
}
