const id = "features.Home.components.ClockInCard.home.clockInCard";

export default {
	[`${id}.todaysTotal`]: "Total de hoy",
	[`${id}.letsGetStarted`]: "Empecemos",
	[`${id}.clockOutForDay`]: "Marcar salida del día",
	[`${id}.generalLabel`]: "General",
	[`${id}.viewFirstVisit`]: "Ver la primera visita",
	[`${id}.viewNextVisit`]: "Ver la próxima visita",
	[`${id}.visitLabel`]: "Visita ({clientName})",
	[`${id}.unnamedVisitLabel`]: "Visita",
	[`${id}.pauseTime`]: "Pausar tiempo",
	[`${id}.isClockedIn`]: "Entrada marcada",
	[`${id}.isClockedOut`]: "Salida marcada",
	[`${id}.completeVisit`]: "Completar visita",
};
