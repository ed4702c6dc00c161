export default {
	"components.AdditionalContacts.additionalContactsCardLabel": "Otros contactos",
	"components.AdditionalContacts.billingContact": "Contacto de facturación",
	"components.AdditionalContacts.call": "Llamar: {name}",
	"components.AdditionalContacts.email": "Correo: {name}",
	"components.AdditionalContacts.contact": "Contacto",
};
