export default {
	"utils.notifications.pushNotificationView": "Ver",
	"utils.notifications.pushNotificationClose": "Cerrar",
};
