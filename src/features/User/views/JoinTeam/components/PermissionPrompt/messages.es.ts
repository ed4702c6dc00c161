export default {
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationsHeadline":
		"Mantente al día con tu\nagenda de trabajo",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationsDescription":
		"Recibe resúmenes diarios y avisos de los trabajos nuevos que te asignen y de los cambios en tu agenda del día.",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationConfirmButton":
		"Activar las notificaciones",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationSkipButton":
		"Ahora no",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.locationsHeadline":
		"Recorre tu día con facilidad",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.locationsDescription":
		"Ubica tus citas en un mapa y planifica la mejor ruta para llegar a tiempo.",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.locationConfirmButton":
		"Sí, usar mi ubicación",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.locationSkipButton": "Ahora no",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosHeadline":
		"Registra los detalles en el lugar",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosDescription":
		"Sube fotos de tu trabajo o documentos importantes, como planos y permisos.",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosConfirmButton":
		"Sí, permitir la cámara y las fotos",
	"features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosSkipButton":
		"Ahora no",
};
