const input = "components.RecipientInput";

export default {
	[`${input}.dismissRecipientButton`]: "{recipient}. Toca para quitar al destinatario",
	"features.EmailCommunication.views.SendByEmail.components.AnimatedInputFocusButton.addRecipient":
		"Agregar destinatario",
	[`${input}.primaryContact`]: "Contacto principal",
	[`${input}.billingContact`]: "Contacto de facturación",
	[`${input}.primaryAndBillingContact`]: "Contacto principal y de facturación",
};
