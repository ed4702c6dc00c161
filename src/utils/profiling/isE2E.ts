import { settings } from "@/platform/settings";

/** Whether this build measures whole flows. */
export const isE2E = (): boolean => settings.BITRISE_WORKFLOW === "E2E";
