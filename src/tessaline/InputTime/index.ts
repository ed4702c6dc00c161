export { getTimeZoneOffsetInMinutes } from "../i18n/wallClock";
export * from "./InputTime";
export { roundUpToNearestMinutes } from "./roundUpToNearestMinutes";
export * from "./types";
