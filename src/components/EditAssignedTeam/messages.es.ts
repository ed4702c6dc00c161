const id = "components.EditAssignedTeam" as const;

export default {
	[`${id}.assignedTeamTitle`]: "Equipo",
	[`${id}.saveAssignedTeamLabel`]: "Guardar equipo",
	[`${id}.serverValidationError`]:
		"No se puede guardar el equipo. Hay que hacer los siguientes cambios:",
};
