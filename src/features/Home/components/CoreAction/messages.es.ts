export default {
	"features.Home.components.CoreAction.quoteCoreActionHeading":
		"Presupuestos profesionales que los clientes aprueban al instante",
	"features.Home.components.CoreAction.quoteCoreActionCtaLabel": "Enviarme un presupuesto",
	"features.Home.components.CoreAction.invoiceCoreActionHeading":
		"Facturas fáciles de entender que los clientes pagan en línea en segundos",
	"features.Home.components.CoreAction.invoiceCoreActionCtaLabel": "Crear una factura",
	"features.Home.components.CoreAction.dismissButtonLabel": "Descartar",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebHeading":
		"Aprovecha todo Brisko en tu computadora",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebDescription":
		"Recibe un enlace para abrir Brisko en la computadora y organizar todo tu trabajo con facilidad",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebBullet1":
		"Una agenda potente que se ve completa",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebBullet2":
		"Formularios de reserva en línea a tu medida",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebBullet3":
		"Seguimiento automático de presupuestos y facturas",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebCtaLabel": "Recibir el enlace",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebSentTitle": "Enlace enviado",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebSentDescriptionLine1":
		"Brisko te espera en tu computadora",
	"features.Home.components.CoreAction.AppToWebHomeCard.appToWebSentDescriptionLine2":
		"Abre el enlace en tu computadora para usar todo Brisko en línea",
	"features.Home.components.CoreAction.AppToWebHomeCard.sendFailed":
		"Algo salió mal. Inténtalo de nuevo.",
};
