const offline = "features.GlobalBanner.components.OfflineCapabilitiesOverlay";

export default {
	"features.GlobalBanner.bannerOverflowText":
		"{bannerCount, plural, one {# aviso más requiere} other {# avisos más requieren}} tu atención",
	"features.GlobalBanner.bannerOverflowAction": "Ver →",
	"features.GlobalBanner.bannerBottomSheetTitle": "Requiere tu atención",
	"features.GlobalBanner.notes": "las notas",
	"features.GlobalBanner.timeTracking": "el registro de horas",
	"features.GlobalBanner.jobForms": "los formularios de trabajo",
	"features.GlobalBanner.mainVerifyBannerMessage":
		"Verifica tu dirección de correo para no perderte nada de tus clientes",
	"features.GlobalBanner.verifyEmailButtonLabel": "Enviar",
	"features.GlobalBanner.resendEmailButtonLabel": "Reenviar",
	"features.GlobalBanner.verificationEmailSent":
		"Te enviamos un correo. Abre el enlace que contiene para verificar tu dirección",
	"features.GlobalBanner.errorSendingVerificationEmail":
		"No pudimos enviar el correo de verificación. Inténtalo de nuevo",
	"features.GlobalBanner.verifySummary": "Verificar correo",
	"features.GlobalBanner.sentSummary": "Correo enviado",
	"features.GlobalBanner.notSentSummary": "No se envió",
	[`${offline}.workingOfflineTitle`]: "Trabajar sin conexión",
	[`${offline}.workingOfflineIntro`]:
		"Lo sabemos: la conexión en el lugar de trabajo puede fallar. Esto es lo que puedes seguir haciendo hasta que vuelvas a tener conexión:",
	[`${offline}.notesTitle`]: "Notas",
	[`${offline}.notesDescription`]:
		"Puedes ver las notas existentes y guardar notas nuevas. Las existentes no se pueden editar y las imágenes no se verán.",
	[`${offline}.jobFormsTitle`]: "Formularios de trabajo",
	[`${offline}.jobFormsDescription`]:
		"Puedes llenar y editar formularios nuevos y existentes. Puedes agregar imágenes nuevas, pero las existentes no se verán.",
	[`${offline}.timeTrackingTitle`]: "Registro de horas",
	[`${offline}.timeTrackingDescription`]:
		"Puedes marcar la entrada y la salida del día, e iniciar y detener tus visitas como siempre. Para editar tus horas necesitas conexión a internet.",
	[`${offline}.continueButton`]: "Continuar",
};
