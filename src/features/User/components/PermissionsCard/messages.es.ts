export default {
	"features.User.components.PermissionsCard.permissionsCardTitle": "Función asignada",
	"features.User.components.PermissionsCard.newUsersMessage":
		"Los usuarios nuevos reciben la función Trabajador (acceso limitado). Puedes cambiar sus permisos en {settingsLink}, en la configuración de Brisko Online.",
	"features.User.components.PermissionsCard.settingsLinkText": "Administrar equipo",
};
