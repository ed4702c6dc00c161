export { MapView } from "./MapView.web";
export type { Coordinates, MapHandle, MapPadding, MapStyle, Pin, Region } from "./types";
