import { pause } from "@/utils/pause";
import { waitUntilIdle } from "./waitUntilIdle";

/** Waits until the first screen is ready, for invisible work. Also resolves if there is no screen. */
export async function waitUntilStarted(): Promise<void> {
	await pause(1000);
	await waitUntilIdle();
}
