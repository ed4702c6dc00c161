const id = "features.MoneyManagement.views.SignUpEntry";

export default {
	[`${id}.pageTitle`]: "Dinero",
	[`${id}.networkErrorHeader`]: "Sin conexión",
	[`${id}.networkErrorMessage`]: "Revisa tu conexión a internet y vuelve a intentarlo",
	[`${id}.errorHeader`]: "Algo salió mal",
	[`${id}.errorMessage`]: "Vuelve a intentarlo más tarde",
	[`${id}.dismissLabel`]: "Cerrar",
	[`${id}.tryAgainLabel`]: "Reintentar",
	[`${id}.components.FirstTimeSignUp.signUpNowButtonLabel`]: "Solicitar ahora",
	[`${id}.components.FirstTimeSignUp.mainHeading`]: "Abre una cuenta de Brisko Money",
	[`${id}.components.FirstTimeSignUp.subHeading`]:
		"Usa lo que cobras para comprar lo que tu empresa necesita para seguir en marcha. ",
	[`${id}.components.FirstTimeSignUp.link`]: "Más información",
	[`${id}.components.FirstTimeSignUp.noMonthlyFeeTitle`]: "Sin cuotas mensuales ni mínimos",
	[`${id}.components.FirstTimeSignUp.noMonthlyFeeInfo`]:
		"Abre en minutos una cuenta de empresa sin cuota mensual ni saldo mínimo",
	[`${id}.components.FirstTimeSignUp.fasterFundsTitle`]: "Tu dinero, antes",
	[`${id}.components.FirstTimeSignUp.fasterFundsTitleInfo`]:
		"Recibe tus cobros de Brisko Payments en tan solo una hora",
	[`${id}.components.FirstTimeSignUp.cashCardTitle`]: "Tarjetas de gasto físicas",
	[`${id}.components.FirstTimeSignUp.cashCardInfo`]:
		"Emite y administra tarjetas para las compras importantes de tu equipo",
	[`${id}.components.ResumeSignUp.resumeSignUpHeading`]: "Termina tu solicitud de Brisko Money",
	[`${id}.components.ResumeSignUp.resumeSignUpSubHeading`]:
		"Estás a minutos de acceder a tu dinero de forma rápida, gratuita y segura. Si necesitas ayuda, escribe a",
	[`${id}.components.ResumeSignUp.completeApplicationButtonLabel`]: "Completar la solicitud",
};
