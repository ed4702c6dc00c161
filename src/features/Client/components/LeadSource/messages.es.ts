const field = "features.Client.components.LeadSource";
const action = "features.Client.components.LeadSourceAction.addLeadSource.button";

export default {
	[`${field}.referralOption`]: "Recomendación",
	[`${field}.googleOption`]: "Google",
	[`${field}.facebookOption`]: "Facebook",
	[`${field}.instagramOption`]: "Instagram",
	[`${field}.flyerOption`]: "Folleto",
	[`${field}.vehicleWrapOption`]: "Rótulo del vehículo",
	[`${field}.eventOption`]: "Evento",
	[`${field}.otherOption`]: "Otro",
	[`${field}.leadSourceAddButton`]: "Agregar origen",
	[`${field}.selectSourceLabel`]: "Origen del cliente",
	[`${field}.Referral.referralAddTitle`]: "Recomendado por",
	[`${action}.actionLabel`]: "Agregar origen",
	[`${action}.actionItem.title`]: "Origen del cliente",
};
