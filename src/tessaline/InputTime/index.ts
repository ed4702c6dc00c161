export { getTimeZoneOffsetInMinutes } from "../i18n/zone";
export * from "./InputTime";
export { roundUpToNearestMinutes } from "./roundUpToNearestMinutes";
export * from "./types";
