export default {
	"components.WiseTackFinanced.approvedFinancing": "Préstamo aprobado de",
	"components.WiseTackFinanced.clientFinancingAvailable":
		"Financiamiento disponible para el cliente",
	"components.WiseTackFinanced.asLowAs":
		"Desde <strong>{amount} al mes</strong> durante <strong>{months} meses</strong>",
	"components.WiseTackFinanced.components.PoweredByWisetack.financingVia": "Financiamiento con",
};
