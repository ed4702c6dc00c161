const id = "features.MoneyManagement.views.SignUpNeedMoreTime";

export default {
	[`${id}.pageTitle`]: "Dinero",
	[`${id}.needMoreTimeHeader`]: "Necesitamos un poco más de tiempo para verificar tu solicitud",
	[`${id}.needMoreTimeSubHeader`]:
		"Te avisaremos cuando tu cuenta esté disponible. Si tienes alguna pregunta, escribe a ",
};
