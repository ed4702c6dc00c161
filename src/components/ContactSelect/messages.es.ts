const select = "components.ContactSelect";

export default {
	[`${select}.contactSelectViewTitle`]: "Contactos",
	[`${select}.primaryContact`]: "Contacto principal",
	[`${select}.billingContact`]: "Contacto de facturación",
	[`${select}.primaryAndBillingContact`]: "Contacto principal y de facturación",
};
