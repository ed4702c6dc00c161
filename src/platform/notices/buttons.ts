import type { ListenToButtons } from "./types";

/** Android reports buttons like any other press, and keeps a closed app running meanwhile. */
export const listenToButtons: ListenToButtons | undefined = undefined;
export const discardButtonPresses = async (): Promise<void> => undefined;
