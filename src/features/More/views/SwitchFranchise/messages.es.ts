const id = "features.More.views.SwitchFranchise";

export default {
	[`${id}.switchFranchiseTitle`]: "Cuenta",
	[`${id}.selectFranchiseHeading`]: "Seleccione una franquicia",
	[`${id}.selectFranchiseText`]: "Está en",
	[`${id}.successToast`]: "Ha cambiado de franquicia",
	[`${id}.errorBanner`]: "No se pudo cambiar de franquicia. Inténtelo de nuevo.",
};
