import type { DeviceRisk } from "./types";

/** Its makers hand their library out with a contract only; until there is one, nothing is gathered. */
export const deviceRisk: DeviceRisk = {
	setUp: async () => ({ status: false }),
	update: async () => undefined,
	trackTextChange: () => undefined,
	trackFocusChange: () => undefined,
	submit: () => undefined,
};
