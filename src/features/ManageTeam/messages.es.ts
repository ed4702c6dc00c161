export default {
	"features.ManageTeam.title": "Gestionar el equipo",
};
