export default {
	"components.TOSFooter.consentLabel": "Al tocar “{buttonText}”, aceptas nuestra",
	"components.TOSFooter.privacyLabel": "Política de privacidad",
	"components.TOSFooter.tosLabel": "Condiciones del servicio",
	"components.TOSFooter.andLabel": "y las",
};
