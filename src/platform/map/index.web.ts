export { MapView } from "./MapView.web";
export type { Coordinates, MapHandle, MapPadding, MapStyle, Region } from "./types";
