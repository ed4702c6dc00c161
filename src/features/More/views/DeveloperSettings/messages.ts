import type { MessageDescriptor } from "react-intl";

const id = "features.More.views.DeveloperSettings";

export const messages = {
	headerSettings: { id: `${id}.headerSettings`, defaultMessage: "Developer Settings" },
	headerLocationTimers: {
		id: `${id}.headerLocationTimers`,
		defaultMessage: "Location Timers Settings",
	},
	emailLogsButton: { id: `${id}.emailLogsButton`, defaultMessage: "Email device 🪵s" },
	debug: { id: `${id}.debug`, defaultMessage: "Debug mode" },
	debugDescription: {
		id: `${id}.debugDescription`,
		defaultMessage: "It's about to get ... noisy (toggle feature on/off after modifying this)",
	},
	desiredAccuracy: { id: `${id}.desiredAccuracy`, defaultMessage: "Desired accuracy" },
	headerMode: { id: `${id}.headerMode`, defaultMessage: "Mode" },
	headerPower: { id: `${id}.headerPower`, defaultMessage: "Power State" },
	headerLocation: { id: `${id}.headerLocation`, defaultMessage: "Location" },
	headerPowerState: {
		id: `${id}.headerPowerState`,
		defaultMessage:
			"Battery level: {batteryLevel}\nState: {batteryState}\nLow power mode: {lowPowerMode}",
	},
	locationDetails: {
		id: `${id}.locationDetails`,
		defaultMessage: "Latitude: {latitude}\nLongitude: {longitude}\nAccuracy: {accuracy}",
	},
	batteryOptimization: {
		id: `${id}.batteryOptimization`,
		defaultMessage: "Battery Optimization",
	},
	batteryOptimizationDetails: {
		id: `${id}.batteryOptimizationDetails`,
		defaultMessage:
			"{ignoringBatteryOptimizations, select, true {Ignoring} other {Using}} battery optimizations",
	},
	headerGeofence: { id: `${id}.headerGeofence`, defaultMessage: "Geofence Monitoring" },
	geofenceEnabled: {
		id: `${id}.geofenceEnabled`,
		defaultMessage: "Background geolocation enabled: {enabled}",
	},
	geofenceCount: { id: `${id}.geofenceCount`, defaultMessage: "Monitored geofences: {count}" },
	geofenceBasicDetails: {
		id: `${id}.geofenceBasicDetails`,
		defaultMessage:
			"• {identifier}\nAddress: {address}\nRadius: {radius}m\nLat: {latitude}, Lng: {longitude}",
	},
	geofenceInside: { id: `${id}.geofenceInside`, defaultMessage: "Inside" },
	geofenceOutside: { id: `${id}.geofenceOutside`, defaultMessage: "Outside" },
	geofenceDistanceUnavailable: {
		id: `${id}.geofenceDistanceUnavailable`,
		defaultMessage: "N/A",
	},
	geofenceManualDistance: {
		id: `${id}.geofenceManualDistance`,
		defaultMessage:
			"Manual: {distanceToCenter}m to center, {distanceToBoundary}m to boundary ({status})",
	},
	geofenceServiceDetails: {
		id: `${id}.geofenceServiceDetails`,
		defaultMessage:
			"Phone: {serviceLat}, {serviceLng} (±{serviceAccuracy}m, {provider}) | {serviceDistanceToCenter}m to center, {serviceDistanceToBoundary}m to boundary ({serviceStatus})",
	},
	geofenceProviderUnavailable: {
		id: `${id}.geofenceProviderUnavailable`,
		defaultMessage: "N/A",
	},
} satisfies Record<string, MessageDescriptor>;
