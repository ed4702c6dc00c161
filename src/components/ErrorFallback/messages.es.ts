export default {
	"components.ErrorFallback.wentWrong": "Algo salió mal",
	"components.ErrorFallback.adminTryAgain": "Ve a Inicio para seguir trabajando.",
	"components.ErrorFallback.tryAgain": "Ve a tu agenda para seguir trabajando.",
	"components.ErrorFallback.adminTryAgainFlatNav": "Ve a Clientes para seguir trabajando.",
	"components.ErrorFallback.adminButton": "Volver a Inicio",
	"components.ErrorFallback.nonAdminButton": "Volver a la agenda",
	"components.ErrorFallback.adminButtonFlatNav": "Ir a Clientes",
};
