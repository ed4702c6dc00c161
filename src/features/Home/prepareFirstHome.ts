import { offerFirstAction } from "./context";

/** Somebody is about to see his Home for the first time: it stands complete then. */
export function prepareFirstHome(userId: string): void {
	offerFirstAction(userId);
	// Where it can't be had now, it comes with Home.
	import("./components/CoreAction").catch(() => undefined);
}
