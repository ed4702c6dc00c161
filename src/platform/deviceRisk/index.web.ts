import { outside } from "../outside";
import type { DeviceRisk, RiskOptions } from "./types";

declare module "../outside" {
	interface Questions {
		"is the device-risk service set up?": boolean;
	}
	interface Reports {
		"device risk set up": RiskOptions;
		"device risk told": Partial<RiskOptions>;
		/** Without the typed text. */
		"field used": { field: string; event: "typed" | "entered" | "left" };
		"device risk sent": undefined;
	}
}

export const deviceRisk: DeviceRisk = {
	async setUp(options) {
		outside.report("device risk set up", options);
		return { status: await outside.ask("is the device-risk service set up?", true) };
	},
	update: async (options) => outside.report("device risk told", options),
	trackTextChange: (field) => outside.report("field used", { field, event: "typed" }),
	trackFocusChange: (field, isFocused) =>
		outside.report("field used", { field, event: isFocused ? "entered" : "left" }),
	submit: () => outside.report("device risk sent", undefined),
};
