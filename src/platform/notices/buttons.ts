import type { HearButtons } from "./types";

/** Android reports buttons like any other press, and keeps a closed app running meanwhile. */
export const hearButtons: HearButtons | undefined = undefined;
export const forgetButtons = async (): Promise<void> => undefined;
