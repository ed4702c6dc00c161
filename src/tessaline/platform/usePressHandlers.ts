import type { PressHandlers } from "./usePressHandlers.types";

/** The press and long-press handlers of a text. */
export const usePressHandlers = (handlers: PressHandlers): PressHandlers => handlers;
