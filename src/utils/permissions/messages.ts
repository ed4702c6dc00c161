export const messages = {
	geoLocationPermissionTitle: {
		id: "utils.permissions.geoLocationPermissionTitle",
		defaultMessage: "Allow Location Access",
	},
	geoLocationPermissionMessage: {
		id: "utils.permissions.geoLocationPermissionMessage",
		defaultMessage:
			"Brisko uses your location to suggest addresses more accurately, improve time-tracking and secure transactions done with the Brisko Card Reader.",
	},
	geoLocationPermissionPositive: {
		id: "utils.permissions.geoLocationPermissionPositive",
		defaultMessage: "OK",
	},
	geoLocationPermissionNegative: {
		id: "utils.permissions.geoLocationPermissionNegative",
		defaultMessage: "Deny",
	},
};
