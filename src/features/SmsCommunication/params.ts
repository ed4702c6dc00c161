import type { SmsMessageTemplate } from "@/graphql/enums";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SmsConversation: { id: string };
		SmsModalConversation: {
			phoneNumber: string;
			/** What the field begins with. */
			onMyWayMessageTemplate?: string;
		};
		SendBySms: {
			/** What is sent: the quote, the invoice, the job or the assessment. */
			attachmentId: string;
			clientId: string;
			propertyIds?: readonly string[];
			messageType: SmsMessageTemplate;
			/** An assessment's request. */
			returnToId?: string;
			/** That something was sent before. */
			bannerWarning?: string;
		};
	}
}
