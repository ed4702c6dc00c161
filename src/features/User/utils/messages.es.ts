export default {
	"features.User.utils.title": "Trabajador (acceso limitado)",
	"features.User.utils.permissionViewScheduleAndComplete":
		"Ver su agenda y marcar trabajos como terminados",
	"features.User.utils.permissionViewClientDetailsAndAssigned":
		"Ver los datos de los clientes de su trabajo",
	"features.User.utils.permissionViewRecordTime": "Ver y registrar su tiempo",
	"features.User.utils.permissionViewEditNotes": "Ver y editar notas",
	"features.User.utils.permissionUnavailablePricingDetails": "Ver los precios",
	"features.User.utils.permissionCantCollectPayment": "Cobrar",
};
