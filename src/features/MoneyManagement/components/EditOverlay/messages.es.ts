const id = "features.MoneyManagement.components.EditOverlay";

export default {
	[`${id}.notSaved`]: "Tus cambios no se guardaron. Inténtalo de nuevo.",
};
