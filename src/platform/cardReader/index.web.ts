import { takeStep } from "../outside";
import { createReader } from "./createReader";
import type { CardReader } from "./types";

/** Simulates only the card processor's library. The code above it is the same as on phones. */
export const cardReader: CardReader = createReader(async (talk) => {
	const { createTerminalWork, simulateTerminal } = await import("./simulation.web");
	return createTerminalWork(talk, {
		load: simulateTerminal,
		async askForLocation() {
			await takeStep(0.15);
			return true;
		},
		turnOnBluetooth: () => takeStep(0.15),
	});
});

export type { ReaderCommand, ReaderEvent, ReaderInfo } from "./types";
