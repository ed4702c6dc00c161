import type { Conversions } from "./types";

/** Until this build has a project at an advertising service, nothing is measured. */
export const conversions: Conversions = { signedUp: () => undefined };
