import { outside } from "../outside";
import type { Review } from "./types";

declare module "../outside" {
	interface Questions {
		"review?": boolean;
	}
}

export const review: Review = { request: () => outside.ask("review?", true) };
