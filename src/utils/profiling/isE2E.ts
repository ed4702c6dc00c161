import { settings } from "@/platform/settings";

/** Whether this build is made to measure whole flows. */
export const isE2E = (): boolean => settings.BITRISE_WORKFLOW === "E2E";
