import { memo, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import GoogleMap, { type MapStyleElement, Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { settings } from "../settings";
import { isSamePin, type PinProps } from "./isSamePin";
import { type MapViewProps, PIN_ROOM, type Region } from "./types";
import { useInGroups } from "./useInGroups";
import { zoomOf } from "./zoomOf";

/** A drawing needs a moment to stand before the map takes its picture. */
const DRAWING = 300;

/** While the map watches a pin it takes a new picture of it in every frame. */
function MapPin({ pin, onPress }: PinProps) {
	const [drawn, setDrawn] = useState<string>();
	useEffect(() => {
		const timer = setTimeout(() => setDrawn(pin.version), DRAWING);
		return () => clearTimeout(timer);
	}, [pin.version]);
	return (
		<Marker
			coordinate={pin.coordinates}
			anchor={pin.anchor}
			zIndex={pin.zIndex}
			accessibilityLabel={pin.label}
			tracksViewChanges={drawn !== pin.version}
			onPress={() => onPress(pin.key)}
		>
			{pin.icon}
		</Marker>
	);
}
const SteadyPin = memo(MapPin, isSamePin);

/** Google's library ends the whole app where it finds no key. */
export const MapView = (props: MapViewProps) =>
	settings.GOOGLE_MAPS_KEY ? <KeyedMap {...props} /> : null;

function KeyedMap({
	ref,
	initialRegion,
	pins,
	padding,
	mapStyle,
	showsUserLocation,
	needsTwoFingers = false,
	onReady,
	onZoom,
	onPinPress,
}: MapViewProps) {
	// Until the map has its size.
	const width = useRef(useWindowDimensions().width);
	const map = useRef<GoogleMap>(null);
	const cameraOf = ({ latitude, longitude, longitudeDelta }: Region) => ({
		center: { latitude, longitude },
		zoom: zoomOf(longitudeDelta, width.current),
		heading: 0,
		pitch: 0,
	});
	useImperativeHandle(ref, () => ({
		animateToRegion: (region, duration) =>
			map.current?.animateCamera(cameraOf(region), { duration }),
		fitRegion: ({ latitude, longitude, latitudeDelta, longitudeDelta }, duration) => {
			const corner = (side: 1 | -1) => ({
				latitude: latitude + (side * latitudeDelta) / 2,
				longitude: longitude + (side * longitudeDelta) / 2,
			});
			map.current?.fitToCoordinates([corner(-1), corner(1)], {
				edgePadding: PIN_ROOM,
				animated: duration > 0,
			});
		},
		moveTo: (center, duration) => map.current?.animateCamera({ center }, { duration }),
		reveal: async (center, duration) => {
			const seen = await map.current?.getMapBoundaries().catch(() => undefined);
			const isBetween = (axis: "latitude" | "longitude") =>
				!seen || (center[axis] > seen.southWest[axis] && center[axis] < seen.northEast[axis]);
			if (!isBetween("latitude") || !isBetween("longitude"))
				map.current?.animateCamera({ center }, { duration });
		},
	}));
	return (
		<GoogleMap
			ref={map}
			provider={PROVIDER_GOOGLE}
			style={StyleSheet.absoluteFill}
			onLayout={({ nativeEvent }) => {
				width.current = nativeEvent.layout.width;
			}}
			initialCamera={cameraOf(initialRegion)}
			mapPadding={{ left: 0, right: 0, ...padding }}
			// An iPhone would add its own bars, which the padding counts already.
			paddingAdjustmentBehavior="automatic"
			customMapStyle={mapStyle as MapStyleElement[]}
			showsUserLocation={showsUserLocation}
			showsMyLocationButton={false}
			toolbarEnabled={false}
			// Androids would move a pressed pin to the middle.
			moveOnMarkerPress={false}
			// Two fingers still move it, as part of a zoom.
			scrollEnabled={!needsTwoFingers}
			// Else an Android takes two fingers that part upwards for a scroll of the page, and ends the zoom.
			onStartShouldSetResponder={({ nativeEvent }) =>
				needsTwoFingers && nativeEvent.touches.length > 1
			}
			onResponderGrant={() => true}
			rotateEnabled={false}
			pitchEnabled={false}
			onMapReady={onReady}
			onRegionChangeComplete={({ longitudeDelta }) => onZoom(zoomOf(longitudeDelta, width.current))}
		>
			{useInGroups(pins).map((pin) => (
				<SteadyPin key={pin.key} pin={pin} onPress={onPinPress} />
			))}
		</GoogleMap>
	);
}
