const id = "features.More.views.DeveloperSettings";

export default {
	[`${id}.headerSettings`]: "Configuración de desarrollo",
	[`${id}.headerLocationTimers`]: "Configuración de los cronómetros por ubicación",
	[`${id}.emailLogsButton`]: "Enviar los 🪵 del dispositivo",
	[`${id}.debug`]: "Modo de depuración",
	[`${id}.debugDescription`]:
		"Habrá mucho ruido... (apaga y enciende la función después de cambiarlo)",
	[`${id}.desiredAccuracy`]: "Precisión deseada",
	[`${id}.headerMode`]: "Modo",
	[`${id}.headerPower`]: "Estado de la batería",
	[`${id}.headerLocation`]: "Ubicación",
	[`${id}.headerPowerState`]:
		"Nivel de la batería: {batteryLevel}\nEstado: {batteryState}\nModo de bajo consumo: {lowPowerMode}",
	[`${id}.locationDetails`]: "Latitud: {latitude}\nLongitud: {longitude}\nPrecisión: {accuracy}",
	[`${id}.batteryOptimization`]: "Optimización de la batería",
	[`${id}.batteryOptimizationDetails`]:
		"{ignoringBatteryOptimizations, select, true {Exenta de} other {Sujeta a}} las optimizaciones de la batería",
	[`${id}.headerGeofence`]: "Geocercas vigiladas",
	[`${id}.geofenceEnabled`]: "Ubicación en segundo plano activada: {enabled}",
	[`${id}.geofenceCount`]: "Geocercas vigiladas: {count}",
	[`${id}.geofenceBasicDetails`]:
		"• {identifier}\nDirección: {address}\nRadio: {radius}m\nLat: {latitude}, Lng: {longitude}",
	[`${id}.geofenceInside`]: "Dentro",
	[`${id}.geofenceOutside`]: "Fuera",
	[`${id}.geofenceDistanceUnavailable`]: "N/D",
	[`${id}.geofenceManualDistance`]:
		"Manual: {distanceToCenter}m al centro, {distanceToBoundary}m al borde ({status})",
	[`${id}.geofenceServiceDetails`]:
		"Teléfono: {serviceLat}, {serviceLng} (±{serviceAccuracy}m, {provider}) | {serviceDistanceToCenter}m al centro, {serviceDistanceToBoundary}m al borde ({serviceStatus})",
	[`${id}.geofenceProviderUnavailable`]: "N/D",
};
