import type { HearButtons } from "./types";

/** Android tells of them like of any other press, and keeps a closed app awake meanwhile. */
export const hearButtons: HearButtons | undefined = undefined;
export const forgetButtons = async (): Promise<void> => undefined;
