export default {
	"features.Client.utils.main": "Principal",
	"features.Client.utils.work": "Trabajo",
	"features.Client.utils.mobile": "Celular",
	"features.Client.utils.personal": "Personal",
	"features.Client.utils.home": "Casa",
	"features.Client.utils.fax": "Fax",
	"features.Client.utils.other": "Otro",
	"components.ContactOptionsSheets.PhoneOptionsSheet.smsPhoneOption":
		"Mensaje: {type}\n{phoneNumber}",
	"components.ContactOptionsSheets.PhoneOptionsSheet.callPhoneOption":
		"Llamar: {type}\n{phoneNumber}",
	"components.ContactOptionsSheets.PhoneOptionsSheet.copyPhoneOption":
		"Copiar: {type}\n{phoneNumber}",
	"components.ContactOptionsSheets.PhoneOptionsSheet.copiedPhone": "Número copiado",
	"components.ContactOptionsSheets.EmailOptionsSheet.sendEmailOption":
		"Correo: {type}\n{emailAddress}",
	"components.ContactOptionsSheets.EmailOptionsSheet.copyEmailOption":
		"Copiar: {type}\n{emailAddress}",
	"components.ContactOptionsSheets.EmailOptionsSheet.copiedEmail": "Correo copiado",
};
