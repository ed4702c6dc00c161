/**
 * Describes the texts of the contact import for react-intl, with English as the default. The ids
 * share one prefix and are the keys of the Spanish texts, so both have to change together.
 */
const id = "components.AddFromContacts" as const;

/**
 * The text of contactPermissionPositive also labels the button of the alert about denied access.
 */
export const messages = {
	addFromContacts: { id: `${id}.addFromContacts`, defaultMessage: "Add From Contacts" },
	contactPermissionTitle: {
		id: `${id}.utils.contactPermissionTitle`,
		defaultMessage: "Allow Contact Access",
	},
	contactPermissionMessage: {
		id: `${id}.utils.contactPermissionMessage`,
		defaultMessage: "Brisko requires access to your contacts in order to import a client",
	},
	contactPermissionPositive: {
		id: `${id}.utils.contactPermissionPositive`,
		defaultMessage: "OK",
	},
	contactDeniedTitle: {
		id: `${id}.utils.contactDeniedTitle`,
		defaultMessage: "Contact Access Denied",
	},
	contactDeniedMessage: {
		id: `${id}.utils.contactDeniedMessage`,
		defaultMessage:
			"Please grant Brisko access to contacts using your device's security settings and try again",
	},
};
