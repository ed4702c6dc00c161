/**
 * The Spanish text, keyed by the id in messages.ts.
 */
export default {
	"components.EditAssignedTeam.components.AddUserButton.addA11yLabel": "Agregar un nuevo usuario",
};
