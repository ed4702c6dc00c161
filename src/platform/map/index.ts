export { MapView } from "./MapView";
export type { Coordinates, MapHandle, MapPadding, MapStyle, Region } from "./types";
