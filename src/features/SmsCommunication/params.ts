import type { SmsMessageTemplate } from "@/graphql/enums";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SmsConversation: { id: string };
		SmsModalConversation: {
			phoneNumber: string;
			/** The initial text of the input field. */
			onMyWayMessageTemplate?: string;
		};
		SendBySms: {
			/** The id of what is sent: the quote, the invoice, the job or the assessment. */
			attachmentId: string;
			clientId: string;
			propertyIds?: readonly string[];
			messageType: SmsMessageTemplate;
			/** The id of an assessment's request. */
			returnToId?: string;
			/** Warns that something was sent before. */
			bannerWarning?: string;
		};
	}
}
