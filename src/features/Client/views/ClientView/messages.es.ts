const id = "features.Client.views.ClientView";

export default {
	[`${id}.billingIndicator`]: "Facturación",
	[`${id}.clientTabTitle`]: "Cliente",
	[`${id}.notesTabTitle`]: "Notas",
	[`${id}.filesTabTitle`]: "Archivos",
	[`${id}.basicInfoCardA11YLabel`]: "Información del cliente",
	[`${id}.editButton`]: "Editar",
	[`${id}.propertyCardTitle`]: "{propertyCount, plural, one {Propiedad} other {Propiedades}}",
	[`${id}.propertyCardA11YLabel`]: "Propiedad",
	[`${id}.taxRateLabel`]: "Impuesto",
	[`${id}.billingAddress`]: "Dirección de facturación",
	[`${id}.billingAddressCardA11YLabel`]: "Dirección de facturación",
	[`${id}.viewAllLabel`]: "Ver todo",
	[`${id}.clientHeaderComponentA11YLabel`]: "Encabezado del cliente",
	[`${id}.loadingA11yLabel`]: "Cargando",
	[`${id}.balanceLabel`]: "Saldo del cliente",
	[`${id}.components.ClientNoteList.noNotes`]: "{clientTitle} no tiene notas",
	[`${id}.components.ClientLeadSource.ClientLeadSource.leadAttributeTitle`]: "Origen del contacto",
	[`${id}.components.ClientLeadSource.ClientLeadSource.referredByTitle`]: "Recomendado por",
};
