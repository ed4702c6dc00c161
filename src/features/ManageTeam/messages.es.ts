export default { "features.ManageTeam.title": "Administrar equipo" };
