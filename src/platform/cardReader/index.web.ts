import { simulateStep } from "../outside";
import { createReader } from "./createReader";
import type { CardReader } from "./types";

/** Simulates only the card processor's library. The code above it is the same as on phones. */
export const cardReader: CardReader = createReader(async (context) => {
	const { createCommandHandlers, simulateTerminal } = await import("./simulation.web");
	return createCommandHandlers(context, {
		loadLibrary: simulateTerminal,
		async requestLocationPermission() {
			await simulateStep(0.15);
			return true;
		},
		turnOnBluetooth: () => simulateStep(0.15),
	});
});

export type { ReaderCommand, ReaderEvent, ReaderInfo } from "./types";
