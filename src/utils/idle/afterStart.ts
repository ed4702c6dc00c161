import { pause } from "@/utils/pause";
import { idle } from "./idle";

/** Waits until the first screen is ready, for invisible work. Also resolves if there is no screen. */
export async function afterStart(): Promise<void> {
	await pause(1000);
	await idle();
}
