import { pause } from "@/utils/pause";
import { idle } from "./idle";

/**
 * Waits until the first screen is ready, for work that isn't visible. Also resolves when the phone runs the script
 * without a screen.
 */
export async function afterStart(): Promise<void> {
	await pause(1000);
	await idle();
}
