import { defineMessages } from "react-intl";

const id = "features.Client.views.ClientSearch" as const;

export const messages = defineMessages({
	addClient: { id: `${id}.addClient`, defaultMessage: "Add client" },
	createClient: { id: `${id}.createClient`, defaultMessage: "Create New Client" },
	clientsPlaceholder: { id: `${id}.clientsPlaceholder`, defaultMessage: "Search clients" },
});
