import type { ReactElement, Ref } from "react";

export interface Coordinates {
	latitude: number;
	longitude: number;
}

/** What a map shows: its centre, and how many degrees lie between its edges. */
export interface Region extends Coordinates {
	latitudeDelta: number;
	longitudeDelta: number;
}

/** What a pin and its label need beside the spot that it marks. */
export const PIN_ROOM = { top: 56, bottom: 16, left: 64, right: 96 };

export interface Pin {
	key: string;
	coordinates: Coordinates;
	/** Which point of the drawing marks the spot, as fractions of its width and height. */
	anchor: { x: number; y: number };
	zIndex: number;
	label: string;
	/** Changes with the drawing, and only then is the pin drawn anew. */
	version: string;
	icon: ReactElement;
}

/** How much of its edges other things cover. */
export interface MapPadding {
	top: number;
	bottom: number;
}

export interface MapHandle {
	/** Centres it on a spot, in the free part between the paddings. */
	animateToRegion(region: Region, ms: number): void;
	/** Shows the whole region there, with room for the pins at its edges. */
	fitRegion(region: Region, ms: number): void;
	/** Centres it on a spot and keeps the zoom. */
	moveTo(spot: Coordinates, ms: number): void;
	/** Goes there only if something covers the spot, or it lies outside. */
	reveal(spot: Coordinates, ms: number): void;
}

/** Rules in the format of Google's maps. */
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
	/** Two fingers move the map; one scrolls the page that it lies in. */
	needsTwoFingers?: boolean;
	onReady: () => void;
	/** As soon as the map stands, and after each change of its zoom; at 0 the whole world is 256 wide. */
	onZoom: (zoom: number) => void;
	onPinPress: (key: string) => void;
}
