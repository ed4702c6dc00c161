import type { OtherTabs } from "./types";

/** On a phone the app runs once. */
export const otherTabs: OtherTabs = { listen: () => () => undefined };
