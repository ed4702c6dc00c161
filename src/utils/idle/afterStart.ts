import { pause } from "@/utils/pause";
import { idle } from "./idle";

/** For what nobody sees: the first screen stands by then, or the phone has started the script for no screen at all. */
export async function afterStart(): Promise<void> {
	await pause(1000);
	await idle();
}
