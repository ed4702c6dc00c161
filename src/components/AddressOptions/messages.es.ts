export default {
	"components.AddressOptions.address": "Dirección",
	"components.AddressOptions.getDirectionsText": "Abrir en {mapAppName}",
	"components.AddressOptions.copiedAddress": "Dirección copiada",
	"components.AddressOptions.addressOptionsSheetA11yHint":
		"Toca para ver cómo llegar, mantén presionado para copiar",
	"components.AddressOptions.saveMapAppPreferenceTitle": "¿Usar siempre {mapAppName}?",
	"components.AddressOptions.saveMapAppPreferenceDescriptionLabel":
		"Se usará siempre para mostrar cómo llegar a una dirección",
	"components.AddressOptions.alwaysUseAlertOption": "Usar siempre",
	"components.AddressOptions.useOnceAlertOption": "Usar una vez",
	"components.AddressOptions.dontAskAgainAlertOption": "No volver a preguntar",
};
