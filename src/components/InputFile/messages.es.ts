export default {
	"components.InputFile.DefaultLabel": "Adjuntar archivos",
	"components.InputFile.DefaultHint": "Toca para adjuntar archivos",
	"components.InputFile.chooseImages": "Elegir fotos",
	"components.InputFile.chooseVideos": "Elegir videos",
	"components.InputFile.chooseFromLibrary": "Elegir fotos y videos",
	"components.InputFile.takePhoto": "Tomar una foto",
	"components.InputFile.takeVideo": "Grabar un video",
	"components.InputFile.browseFiles": "Elegir documentos",
	"components.InputFile.PermissionFailedDescription": "Da acceso para subir imágenes",
	"components.InputFile.PermissionFailedCamera": "Permite que Brisko use la cámara",
	"components.InputFile.PermissionFailedGallery": "Permite que Brisko acceda a tus fotos",
	"components.InputFile.PermissionFailedCancelButton": "Cancelar",
	"components.InputFile.PermissionFailedGotoSettingsButton": "Ir a Configuración",
	"components.InputFile.tooManyFiles": "Máximo 50 archivos adjuntos. Quita los que sobran",
	"components.InputFile.maxFileCountWarning": "No se pueden agregar más archivos",
	"components.InputFile.filesTooLarge": "Máximo 750 MB en archivos. Quita los que sobran",
	"components.InputFile.fetchingDocument":
		"Trayendo el documento. Aparecerá aquí en cuanto llegue.",
	"components.InputFile.uploadInProgress": "Se están subiendo archivos",
	"components.InputFile.savedWithFiles": "Se guardará en cuanto estén los archivos.",
	"components.InputFile.waitingForLine": "Tus archivos esperan una conexión y luego siguen solos.",
	"components.InputFile.unreadable": "No se pudieron leer los archivos.",
	"components.InputFile.invalidFileExtension":
		"Tipos de archivo no admitidos ({blockedExtensionsFound}), no adjuntados",
	"components.InputFile.lostFiles":
		"{count, plural, one {Falta 1 archivo: la aplicación se cerró antes de subirlo. Adjúntalo otra vez.} other {Faltan # archivos: la aplicación se cerró antes de subirlos. Adjúntalos otra vez.}}",
	"components.InputFile.unavailableNetworkTitle": "Sin conexión",
	"components.InputFile.unavailableNetworkMessage":
		"Revisa tu conexión a internet e inténtalo más tarde",
};
