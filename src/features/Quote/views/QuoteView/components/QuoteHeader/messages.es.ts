const header = "features.Quote.views.QuoteView.components.QuoteHeader";
const dates = `${header}.components.QuoteSubHeader`;
const actions = `${header}.components.QuoteActions`;

export default {
	[`${header}.quoteTitle`]: "Presupuesto #{quoteNumber} para {name}",
	[`${header}.quoteTitleWithAmount`]: "Presupuesto #{quoteNumber} para {name} por {amount}",
	[`${header}.defaultClientName`]: "Cliente desconocido",
	[`${dates}.createdAt`]: "Creado",
	[`${dates}.sentAt`]: "Enviado",
	[`${dates}.viewedAt`]: "Visto",
	[`${dates}.changesRequestedAt`]: "Cambios solicitados",
	[`${dates}.approvedAt`]: "Aprobado",
	[`${dates}.convertedAt`]: "Convertido",
	[`${dates}.archivedAt`]: "Archivado",
	[`${dates}.transitionedToDefault`]: "Todavía no",
	[`${actions}.scheduleJobLabel`]: "Programar trabajo",
	[`${actions}.approveAndScheduleLabel`]: "Aprobar y\u00a0programar",
	[`${actions}.approveAndInvoiceLabel`]: "Aprobar y\u00a0facturar",
	[`${actions}.reviewAndSendLabel`]: "Enviar",
	[`${actions}.resendLabel`]: "Reenviar",
	[`${actions}.collectSignatureLabel`]: "Pedir firma",
	[`${actions}.collectDepositLabel`]: "Cobrar anticipo",
	[`${actions}.approveLabel`]: "Aprobar",
	[`${actions}.generateInvoiceLabel`]: "Crear factura",
	[`${actions}.archiveLabel`]: "Archivar",
	[`${actions}.deleteLabel`]: "Eliminar",
	[`${actions}.deleteConfirmationTitleLabel`]: "¿Eliminar el presupuesto?",
	[`${actions}.deleteConfirmationDescriptionLabel`]: "Este presupuesto se eliminará para siempre",
	[`${actions}.depositIsKept`]:
		"El anticipo pagado no se devuelve, y puede que una factura no lo descuente",
	[`${actions}.deletedToast`]: "Presupuesto eliminado",
};
