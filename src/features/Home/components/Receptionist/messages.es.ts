export default {
	"features.Home.components.Receptionist.receptionistCardTitle": "Recepcionista",
	"features.Home.components.Receptionist.viewAll": "Ver todo",
	"features.Home.components.Receptionist.todayCount":
		"{count, plural, =0 {No hay conversaciones nuevas} one {# conversación nueva hoy} other {# conversaciones nuevas hoy}}",
	"features.Home.components.Receptionist.needsActionCount":
		"{count, plural, one {# requiere atención} other {# requieren atención}}",
	"features.Home.components.Receptionist.needsActionCountAccessibilityLabel":
		"Ver todas las conversaciones de la recepcionista que requieren atención",
};
