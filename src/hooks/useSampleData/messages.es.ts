export default {
	"hooks.useSampleData.sampleData.lineItemOneName": "Paquete de servicio",
	"hooks.useSampleData.sampleData.lineItemOneDescription":
		"Este paquete incluye la inspección, el diagnóstico, la consulta y la mano de obra del servicio",
	"hooks.useSampleData.sampleData.lineItemTwoName": "Garantía ampliada",
	"hooks.useSampleData.sampleData.lineItemTwoDescription":
		"Cargo por la garantía ampliada del servicio realizado",
	"hooks.useSampleData.sampleData.lineItemThreeName": "Garantía básica",
	"hooks.useSampleData.sampleData.lineItemThreeDescription":
		"Cargo por la garantía básica del servicio realizado",
};
