import type { ReactElement, Ref } from "react";

export interface Coordinates {
	latitude: number;
	longitude: number;
}

/** The visible part of a map: its centre and its extent in degrees. */
export interface Region extends Coordinates {
	latitudeDelta: number;
	longitudeDelta: number;
}

/** The room that a pin and its label need around the marked spot. */
export const PIN_ROOM = { top: 56, bottom: 16, left: 64, right: 96 };

export interface Pin {
	key: string;
	coordinates: Coordinates;
	/** The point of the icon that marks the spot, as fractions of its width and height. */
	anchor: { x: number; y: number };
	zIndex: number;
	label: string;
	/** Changes with the icon: a pin is rendered again only if its version differs. */
	version: string;
	icon: ReactElement;
}

/** How much of the map other views cover at its edges. */
export interface MapPadding {
	top: number;
	bottom: number;
}

export interface MapHandle {
	/** Centres the map on a region, in the part between the paddings. */
	animateToRegion(region: Region, ms: number): void;
	/** Shows the whole region in that part, with room for pins at its edges. */
	fitRegion(region: Region, ms: number): void;
	/** Centres the map on a spot and keeps the zoom. */
	moveTo(spot: Coordinates, ms: number): void;
	/** Like `moveTo`, but only if the spot is covered or outside the map. */
	reveal(spot: Coordinates, ms: number): void;
}

/** Styles in the format of Google Maps. */
export type MapStyle = readonly {
	featureType?: string;
	elementType?: string;
	stylers: readonly Record<string, string | number>[];
}[];

export interface MapViewProps {
	ref?: Ref<MapHandle>;
	initialRegion: Region;
	pins: readonly Pin[];
	padding: MapPadding;
	mapStyle: MapStyle;
	showsUserLocation: boolean;
	/** Two fingers move the map; one finger scrolls the page around it. */
	needsTwoFingers?: boolean;
	onReady: () => void;
	/** Called when the map is ready and after each change of its zoom. At zoom 0 the whole world is 256 wide. */
	onZoom: (zoom: number) => void;
	onPinPress: (key: string) => void;
}
