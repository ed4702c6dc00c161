export default {
	"utils.permissions.geoLocationPermissionTitle": "Permitir el acceso a la ubicación",
	"utils.permissions.geoLocationPermissionMessage":
		"Brisko usa tu ubicación para sugerir direcciones más precisas, mejorar el registro de horas y asegurar los pagos con el lector de tarjetas Brisko.",
	"utils.permissions.geoLocationPermissionPositive": "Aceptar",
	"utils.permissions.geoLocationPermissionNegative": "Denegar",
};
