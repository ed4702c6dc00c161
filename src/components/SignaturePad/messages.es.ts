export default {
	"components.SignaturePad.initial": "Firma aquí",
	"components.SignaturePad.isEmpty": "La firma no puede quedar en blanco",
	"components.SignaturePad.clear": "Borrar",
	"components.SignaturePad.confirm": "Confirmar",
	"components.SignaturePad.skip": "Omitir",
	"components.SignaturePad.components.SignatureInfo.job": "Trabajo",
	"components.SignaturePad.components.SignatureInfo.quote": "Presupuesto",
	"components.SignaturePad.components.SignatureInfo.invoice": "Factura",
};
