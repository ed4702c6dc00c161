export default {
	"components.EditAssignedTeam.components.AddUserButton.addA11yLabel": "Añadir un nuevo usuario",
};
