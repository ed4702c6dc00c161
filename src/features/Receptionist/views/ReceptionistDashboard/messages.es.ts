const id = "features.Receptionist.views.ReceptionistDashboard.receptionist.dashboard.";

export default {
	[`${id}header`]: "Recepcionista",
	[`${id}recentConversations`]: "Conversaciones recientes",
	[`${id}emptyStateTitle`]: "Aún no hay conversaciones",
	[`${id}emptyStateDescription`]: "Las conversaciones que atienda la recepcionista aparecerán aquí",
	[`${id}configure`]: "Configurar los canales de la recepcionista",
};
