const edit =
	"components.ClientContractDisclaimer.ClientContractDisclaimerEdit.ClientContractDisclaimerEdit";

export default {
	"components.ClientContractDisclaimer.ClientContractDisclaimerCard.ClientContractDisclaimerCard.cardTitle":
		"Contrato / Aviso legal",
	[`${edit}.editContractDisclaimer`]: "Contrato / aviso legal",
	[`${edit}.placeholder`]: "Descripción",
	[`${edit}.saveButtonLabel`]: "Guardar",
	[`${edit}.removeText`]: "Quitar contrato / aviso legal",
	[`${edit}.removeConfirmTitle`]: "¿Seguro que quieres quitar este contrato / aviso legal?",
	[`${edit}.removeConfirmMessage`]: "Se eliminará para siempre.",
	[`${edit}.serverValidationError`]: "No se puede guardar el contrato / aviso legal",
};
