const id = "features.MoneyManagement.components.SelectTeamMemberOverlay";

export default {
	[`${id}.selectTeamMemberOverlayTitle`]: "Elige a alguien del equipo",
	[`${id}.selectTeamMemberListHeaderText`]:
		"Puedes emitir una tarjeta a cualquier persona del equipo con una cuenta activa de Brisko.",
	[`${id}.SelectTeamMemberAccessibilityLabel`]: "Elegir a alguien del equipo",
};
