import type { EmailTypes } from "@/graphql/enums";
import type { WorkflowObject } from "./views/SendByEmail/workflowObject";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SendByEmail: {
			/** The id of what is sent: the quote, the invoice, the job, the assessment, the form or the payment. */
			attachmentId: string;
			clientId: string;
			emailType: EmailTypes;
			/** The id of the record that it is about; for an assessment, its request. */
			workflowObjectId: string;
			propertyIds?: readonly string[];
			/** The id of the record that opens afterwards. By default, it is the one above. */
			returnToId?: string;
			/** Warns that something was sent before. */
			bannerWarning?: string;
			sourceRoute?: string;
		};
		AddEmailAttachments: { workflowObject: WorkflowObject };
	}
}
