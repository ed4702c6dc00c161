import type { MessageDescriptor } from "react-intl";

const list = "features.Experiment.POS.components.Clients.ClientsList" as const;

export const messages = {
	clients: { id: `${list}.clients`, defaultMessage: "Clients" },
	newClient: { id: `${list}.newClient`, defaultMessage: "New Client" },
} satisfies Record<string, MessageDescriptor>;
