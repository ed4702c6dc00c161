import { outside } from "../outside";
import type { Conversions } from "./types";

declare module "../outside" {
	interface Reports {
		"sign-up measured": undefined;
	}
}

export const conversions: Conversions = {
	reportSignUp: async () => outside.report("sign-up measured", undefined),
};
