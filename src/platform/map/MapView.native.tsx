import { memo, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform, StyleSheet, useWindowDimensions } from "react-native";
import GoogleMap, { type MapStyleElement, Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { settings } from "../settings";
import { isSamePin, type PinProps } from "./isSamePin";
import { type MapViewProps, PIN_ROOM, type Region } from "./types";
import { usePinsInGroups } from "./usePinsInGroups";
import { zoomOf } from "./zoomOf";

/** How long a pin's content takes to be drawn before the map can take its snapshot, in milliseconds. */
const PIN_DRAWING_MS = 300;

/**
 * While a pin tracks view changes, the map takes a snapshot of it in every frame. So it does that only after a
 * change.
 */
function MapPin({ pin, onPress }: PinProps) {
	const [drawnVersion, setDrawnVersion] = useState<string>();
	useEffect(() => {
		const timer = setTimeout(() => setDrawnVersion(pin.version), PIN_DRAWING_MS);
		return () => clearTimeout(timer);
	}, [pin.version]);
	return (
		<Marker
			coordinate={pin.coordinates}
			anchor={pin.anchor}
			zIndex={pin.zIndex}
			accessibilityLabel={pin.label}
			tracksViewChanges={drawnVersion !== pin.version}
			onPress={() => onPress(pin.key)}
		>
			{pin.icon}
		</Marker>
	);
}
const MemoizedPin = memo(MapPin, isSamePin);

const apiKey = Platform.OS === "ios" ? settings.GOOGLE_MAPS_IOS_KEY : settings.GOOGLE_MAPS_KEY;
/** Google's library crashes the app if there is no key. */
export const MapView = (props: MapViewProps) => (apiKey ? <GoogleMapView {...props} /> : null);

function GoogleMapView({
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
	const visiblePins = usePinsInGroups(pins);
	const { width: windowWidth } = useWindowDimensions();
	/** The map's width; until it is laid out, that of the window. */
	const widthRef = useRef(windowWidth);
	const mapRef = useRef<GoogleMap>(null);
	const cameraOf = ({ latitude, longitude, longitudeDelta }: Region) => ({
		center: { latitude, longitude },
		zoom: zoomOf(longitudeDelta, widthRef.current),
		heading: 0,
		pitch: 0,
	});
	useImperativeHandle(ref, () => ({
		animateToRegion: (region, duration) =>
			mapRef.current?.animateCamera(cameraOf(region), { duration }),
		fitRegion: ({ latitude, longitude, latitudeDelta, longitudeDelta }, duration) => {
			const corner = (side: 1 | -1) => ({
				latitude: latitude + (side * latitudeDelta) / 2,
				longitude: longitude + (side * longitudeDelta) / 2,
			});
			mapRef.current?.fitToCoordinates([corner(-1), corner(1)], {
				edgePadding: PIN_ROOM,
				animated: duration > 0,
			});
		},
		moveTo: (center, duration) => mapRef.current?.animateCamera({ center }, { duration }),
		reveal: async (center, duration) => {
			const visibleArea = await mapRef.current?.getMapBoundaries().catch(() => undefined);
			if (!visibleArea) return;
			const { southWest, northEast } = visibleArea;
			const isVisible =
				center.latitude > southWest.latitude &&
				center.latitude < northEast.latitude &&
				center.longitude > southWest.longitude &&
				center.longitude < northEast.longitude;
			if (!isVisible) mapRef.current?.animateCamera({ center }, { duration });
		},
	}));
	return (
		<GoogleMap
			ref={mapRef}
			provider={PROVIDER_GOOGLE}
			style={StyleSheet.absoluteFill}
			onLayout={({ nativeEvent }) => {
				widthRef.current = nativeEvent.layout.width;
			}}
			initialCamera={cameraOf(initialRegion)}
			mapPadding={{ left: 0, right: 0, ...padding }}
			// iPhones would add the safe area, which the padding already includes.
			paddingAdjustmentBehavior="automatic"
			customMapStyle={mapStyle as MapStyleElement[]}
			showsUserLocation={showsUserLocation}
			showsMyLocationButton={false}
			toolbarEnabled={false}
			// Android would centre the map on a pressed pin.
			moveOnMarkerPress={false}
			// Two fingers still move the map, as part of a zoom.
			scrollEnabled={!needsTwoFingers}
			// Otherwise Android treats a pinch that moves upwards as a scroll of the page, and ends the zoom.
			onStartShouldSetResponder={({ nativeEvent }) =>
				needsTwoFingers && nativeEvent.touches.length > 1
			}
			onResponderGrant={() => true}
			rotateEnabled={false}
			pitchEnabled={false}
			onMapReady={onReady}
			onRegionChangeComplete={({ longitudeDelta }) =>
				onZoom(zoomOf(longitudeDelta, widthRef.current))
			}
		>
			{visiblePins.map((pin) => (
				<MemoizedPin key={pin.key} pin={pin} onPress={onPinPress} />
			))}
		</GoogleMap>
	);
}
