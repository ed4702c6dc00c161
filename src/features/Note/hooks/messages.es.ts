export default {
	"features.Note.hooks.pciComplianceCreditCardDetectedError":
		"No se pudo guardar tu nota. No se pueden escribir ni guardar datos de tarjetas de crédito en una nota.",
	"features.Note.hooks.refused": "No se pudo guardar tu nota. Te espera en “Agregar nota”.",
};
