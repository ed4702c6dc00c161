import { takeStep } from "../outside";
import { createReader } from "./createReader";
import type { CardReader } from "./types";

/** A reader that isn't there, but behaves like one: only the library below it is a simulator. */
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
