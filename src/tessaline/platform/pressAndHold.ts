import type { PressAndHold } from "./pressAndHold.types";

/** The press and long-press handlers of a text. */
export const usePressAndHold = (presses: PressAndHold): PressAndHold => presses;
