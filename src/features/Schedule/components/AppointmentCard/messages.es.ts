export default {
	"features.Schedule.components.AppointmentCard.cardOnPressHint":
		"Activa para ver todos los detalles de la cita",
	"features.Schedule.components.AppointmentCard.coLocatedDescription":
		"{currentIndex} de {totalCount}, ",
	"features.Schedule.components.AppointmentCard.completed": "Completada",
	"features.Schedule.components.AppointmentCard.directions": "Cómo llegar",
};
