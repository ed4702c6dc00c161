import type { DeviceRisk } from "./types";

/** The library is only available under a contract. Until there is one, no data is collected. */
export const deviceRisk: DeviceRisk = {
	setUp: async () => ({ status: false }),
	update: async () => undefined,
	trackTextChange: () => undefined,
	trackFocusChange: () => undefined,
	submit: () => undefined,
};
