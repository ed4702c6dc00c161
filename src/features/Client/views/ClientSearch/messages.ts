const id = "features.Client.views.ClientSearch" as const;

export const messages = {
	addClient: { id: `${id}.addClient`, defaultMessage: "Add client" },
	createClient: { id: `${id}.createClient`, defaultMessage: "Create New Client" },
	clientsPlaceholder: { id: `${id}.clientsPlaceholder`, defaultMessage: "Search clients" },
};
