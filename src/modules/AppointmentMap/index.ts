import { lazy } from "react";

export { getSecondaryStringProps, getSecondaryValue, initialsOf } from "./assigneeInitials";
export { type AppointmentDetails, cardOf, markerOf } from "./cards";
export { homeMapStyle, scheduleMapStyle } from "./constants";
export type { MapMarker } from "./types";
export { useHandleMapViewZoom } from "./useHandleMapViewZoom";
export { useMapViewQuery } from "./useMapViewQuery";

/** Loads the map library when it is first needed. */
export const AppointmentMap = lazy(() => import("./AppointmentMap"));
