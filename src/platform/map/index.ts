export { MapView } from "./MapView";
export type { Coordinates, MapHandle, MapPadding, MapStyle, Pin, Region } from "./types";
