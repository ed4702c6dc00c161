export default {
	"components.LabeledAmount.statusPending": "Pendiente",
	"components.LabeledAmount.statusInDispute": "En disputa",
	"components.LabeledAmount.statusDisputed": "Disputado",
	"components.LabeledAmount.statusFailed": "Fallido",
};
