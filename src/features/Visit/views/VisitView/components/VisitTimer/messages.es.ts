const button = "features.Visit.views.VisitView.components.VisitTimer.components.VisitTimerButton";

export default {
	[`${button}.startTimerLabel`]: "Iniciar cronómetro",
	[`${button}.startVisitLabel`]: "Iniciar visita",
	[`${button}.stopTimerLabel`]: "Detener cronómetro",
	[`${button}.pauseTimeLabel`]: "Pausar tiempo",
	[`${button}.startTimeLabel`]: "Reanudar tiempo",
};
