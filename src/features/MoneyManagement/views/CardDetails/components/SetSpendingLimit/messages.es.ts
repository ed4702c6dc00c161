/**
 * Spanish texts for the spending limit sheet, keyed by the ids in messages.ts.
 */
const id = "features.MoneyManagement.views.CardDetails.components.SetSpendingLimit";

/**
 * onSaveErrorMessage mentions the save button, so it must keep in step with saveButtonLabel.
 */
export default {
	[`${id}.spendingLimitTitle`]: "Límite de gasto",
	[`${id}.spendingLimitMessage`]:
		"Cambia el límite de gasto de esta tarjeta cuando quieras. Las transacciones ya iniciadas se procesarán de todos modos.",
	[`${id}.saveButtonLabel`]: "Guardar límite",
	[`${id}.onSaveErrorMessage`]:
		"No se pudieron guardar los cambios. Inténtalo de nuevo con el botón Guardar de abajo.",
};
