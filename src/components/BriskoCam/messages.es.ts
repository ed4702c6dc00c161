/**
 * Spanish texts for the camera, keyed by the same ids as the descriptors in `messages.ts`, so an
 * id must change in both places. The placeholder names `mode`, `count` and `factor`, and the
 * select keys `on` and `auto`, are part of the syntax and stay untranslated. Off has no key of its
 * own and falls under `other`.
 */
export default {
	"components.BriskoCam.components.EditImageButton.photoEdit.title": "Editar imagen",
	"components.BriskoCam.components.DoneButton.done": "Listo",
	"components.BriskoCam.components.PhotoLimitWarning.photoLimitWarning.title":
		"Límite de fotos alcanzado",
	"components.BriskoCam.components.PhotoLimitWarning.photoLimitWarning.message":
		"Elimina fotos para tomar más",
	"components.BriskoCam.exit": "Salir de la cámara",
	"components.BriskoCam.flash": "Flash",
	"components.BriskoCam.flashMode":
		"{mode, select, on {Activado} auto {Automático} other {Desactivado}}",
	"components.BriskoCam.switchCamera": "Cambiar de cámara",
	"components.BriskoCam.takePhoto": "Tomar foto",
	"components.BriskoCam.photos": "{count, plural, =0 {Ninguna foto} one {# foto} other {# fotos}}",
	"components.BriskoCam.zoom": "Zoom {factor}",
	"components.BriskoCam.errorTitle": "Error",
	"components.BriskoCam.captureFailed": "No se pudo tomar la foto. Inténtalo de nuevo.",
	"components.BriskoCam.denied":
		"Brisko no puede usar la cámara. Permítelo en la configuración del teléfono.",
	"components.BriskoCam.missing": "No se puede abrir la cámara.",
};
