import type { PressAndHold } from "./pressAndHold.types";

/** The two presses of a text. */
export const usePressAndHold = (presses: PressAndHold): PressAndHold => presses;
