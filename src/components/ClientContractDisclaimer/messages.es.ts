export default {
	"components.ClientContractDisclaimer.ClientContractDisclaimerCard.ClientContractDisclaimerCard.cardTitle":
		"Contrato / Aviso legal",
};
