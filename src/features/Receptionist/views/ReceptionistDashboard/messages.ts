import type { MessageDescriptor } from "react-intl";

const id = "features.Receptionist.views.ReceptionistDashboard.receptionist.dashboard.";

export const messages = {
	receptionistHeader: { id: `${id}header`, defaultMessage: "Receptionist" },
	recentConversations: { id: `${id}recentConversations`, defaultMessage: "Recent conversations" },
	emptyStateTitle: { id: `${id}emptyStateTitle`, defaultMessage: "No conversations yet" },
	emptyStateDescription: {
		id: `${id}emptyStateDescription`,
		defaultMessage: "Conversations handled by Receptionist will appear here",
	},
	configure: { id: `${id}configure`, defaultMessage: "Configure receptionist channels" },
} satisfies Record<string, MessageDescriptor>;
