import type { AiReceptionistSessionStatusType } from "@/graphql/enums";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		ReceptionistDashboard: { initialFilter?: AiReceptionistSessionStatusType } | undefined;
		ReceptionistConversation: { sessionId: string };
	}
}
