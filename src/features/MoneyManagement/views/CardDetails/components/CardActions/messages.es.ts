/**
 * Spanish texts for the freeze switch, its sheet and the report of a lost card, keyed by message
 * id.
 */
const id = "features.MoneyManagement.views.CardDetails.components.CardActions";

/**
 * The keys must equal the ids in messages.ts, which can differ from the property names there:
 * reportLostOrStolenTitle has the id ending in reportLostOrStolen. {supportEmail} is filled in by
 * formatMessage and must stay as written.
 */
export default {
	[`${id}.freezeCardTitle`]: "Congelar tarjeta",
	[`${id}.reportLostOrStolen`]: "Reportar pérdida o robo",
	[`${id}.reportLostOrStolenMessage`]:
		"Si crees que esta tarjeta se perdió o fue robada, escribe a {supportEmail} para cancelarla. También podemos ayudarte a pedir una nueva.",
	[`${id}.reportLostOrStolenMessageSecondPart`]:
		"Mientras tanto, congela la tarjeta para que nadie la use.",
	[`${id}.notChanged`]: "El estado de la tarjeta no cambió. Inténtalo de nuevo.",
	[`${id}.changeFailed`]: "Algo salió mal. Inténtalo de nuevo.",
	[`${id}.components.overlayTitle`]: "Congelar tarjeta",
	[`${id}.components.overlaySubheader`]:
		"Si congelas esta tarjeta, no se procesarán más transacciones futuras ni periódicas. Puedes descongelarla cuando quieras.",
	[`${id}.components.buttonLabel`]: "Congelar tarjeta",
};
