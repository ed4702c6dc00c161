export default {
	"navigation.components.home": "Inicio",
	"navigation.components.schedule": "Agenda",
	"navigation.components.timeSheet": "Horas",
	"navigation.components.search": "Buscar",
	"navigation.components.clients": "Clientes",
	"navigation.components.quote": "Cotizar",
	"navigation.components.job": "Trabajos",
	"navigation.components.invoice": "Facturas",
	"navigation.components.more": "Más",
	"navigation.components.hooks.usePOSBottomTabs.navigation.posHome": "Inicio",
	"navigation.components.hooks.usePOSBottomTabs.navigation.posClients": "Clientes",
	"navigation.components.hooks.usePOSBottomTabs.navigation.posPayments": "Pagos",
};
