const id = "features.MoneyManagement.views.SignUpError";

export default {
	[`${id}.pageTitle`]: "Dinero",
	[`${id}.errorHeader`]: "Hubo un problema con tu solicitud",
	[`${id}.errorSubHeader`]: "Si necesitas ayuda, escribe a ",
};
