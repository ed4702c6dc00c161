import { offerFirstAction } from "./context";

/** Called before a user's first Home, so that it is complete at once. */
export function prepareFirstHome(userId: string): void {
	offerFirstAction(userId);
	// If loading fails now, Home loads it.
	import("./components/CoreAction").catch(() => undefined);
}
