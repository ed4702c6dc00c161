/**
 * The Spanish texts, keyed by message id. The placeholder {name} must stay as it is, since
 * formatMessage fills it in.
 */
export default {
	"components.AdditionalContacts.additionalContactsCardLabel": "Otros contactos",
	"components.AdditionalContacts.billingContact": "Contacto de facturación",
	"components.AdditionalContacts.call": "Llamar a {name}",
	"components.AdditionalContacts.email": "Enviar correo a {name}",
	"components.AdditionalContacts.contact": "Contacto",
};
