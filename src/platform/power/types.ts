export interface PowerState {
	/** From 0 to 1; -1 when the phone doesn't say. */
	batteryLevel: number;
	batteryState: "charging" | "full" | "unplugged" | "unknown";
	lowPowerMode: boolean;
}

export interface Power {
	read(): Promise<PowerState>;
	/** The screen stays lit until the answer is called. */
	keepAwake(): () => void;
}
