/**
 * Holds the Spanish texts for the contact import, keyed by message id. Each key has to equal an id
 * in messages.ts, otherwise react-intl shows the English default.
 */
const id = "components.AddFromContacts";

export default {
	[`${id}.addFromContacts`]: "Agregar desde los contactos",
	[`${id}.utils.contactPermissionTitle`]: "Permitir el acceso a los contactos",
	[`${id}.utils.contactPermissionMessage`]:
		"Brisko necesita acceso a tus contactos para importar un cliente",
	[`${id}.utils.contactPermissionPositive`]: "Aceptar",
	[`${id}.utils.contactDeniedTitle`]: "Acceso a los contactos denegado",
	[`${id}.utils.contactDeniedMessage`]:
		"Permite que Brisko acceda a los contactos en la configuración de seguridad del dispositivo e inténtalo de nuevo",
};
