import type { OtherTabs } from "./types";

/** On a phone only one instance of the app runs. */
export const otherTabs: OtherTabs = { listen: () => () => undefined };
