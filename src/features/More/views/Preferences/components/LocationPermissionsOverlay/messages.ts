export const messages = {
	locationOverlayTitle: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayTitle",
		defaultMessage: "Allow location access",
	},
	locationOverlayDescription: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayDescription",
		defaultMessage:
			"Location timers need to know when you arrive at a visit, also while the app is closed. Choose “Always” and keep “Precise Location” on.",
	},
	// Google Play requires the text to say what is collected, what for, and that it goes on while the app is closed.
	locationOverlayDescriptionAndroid: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayDescriptionAndroid",
		defaultMessage:
			"Brisko collects location data to start and stop timers when you arrive at a visit or leave it, even when the app is closed or not in use. Choose “Allow all the time” and keep “Use precise location” on.",
	},
	physicalActivityOverlayTitle: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.physicalActivityOverlayTitle",
		defaultMessage: "Allow physical activity",
	},
	physicalActivityOverlayDescription: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.physicalActivityOverlayDescription",
		defaultMessage:
			"When the phone knows whether you walk, drive or stand still, timers start only when you really arrive, and the battery lasts longer.",
	},
	batteryOverlayTitle: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.batteryOverlayTitle",
		defaultMessage: "Turn off battery optimization",
	},
	batteryOverlayDescription: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.batteryOverlayDescription",
		defaultMessage:
			"The phone stops apps in the background to save its battery, and timers with them. In the app's settings, open “Battery” and choose “Unrestricted”.",
	},
	buttonSetPermission: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.buttonSetPermission",
		defaultMessage: "Set permission",
	},
	batteryButtonTurnOffOptimization: {
		id: "features.More.views.Preferences.components.LocationPermissionsOverlay.batteryButtonTurnOffOptimization",
		defaultMessage: "Open settings",
	},
};
