export default {
	"components.AssignedTeamCard.assignTeamCardA11YLabel": "Tarjeta del equipo asignado",
	"components.AssignedTeamCard.assignedTeamTitle": "Equipo",
	"components.AssignedTeamCard.unassigned": "Sin asignar",
};
