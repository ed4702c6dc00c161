export default {
	"components.DeleteAccountBanner.accountMarkedForDeletion":
		"El propietario de {accountName} ha solicitado cerrar esta cuenta. Cuando venza, la cuenta se cerrará para siempre y ya no podrás acceder a ella.",
	"components.DeleteAccountBanner.thisAccount": "esta cuenta",
};
