export default {
	"hooks.useConfirmBeforeBack.exitTitle": "¿Salir de este formulario?",
	"hooks.useConfirmBeforeBack.exitMessage": "Se perderán los cambios",
	"hooks.useConfirmBeforeBack.exitPromptAcceptButtonText": "Salir",
	"hooks.useConfirmBeforeBack.exitPromptCancelButtonText": "Cancelar",
};
