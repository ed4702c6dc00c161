export default {
	"features.ManageTeam.noTeamMembers": "No hay nadie en el equipo",
	"features.ManageTeam.title": "Administrar equipo",
};
