export default {
	"utils.pciCompliance.pciCompliance.pciComplianceValidation":
		"Aquí no se pueden escribir datos de tarjetas de pago",
};
