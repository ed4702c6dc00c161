import type { EmailTypes } from "@/graphql/enums";
import type { WorkflowObject } from "./views/SendByEmail/kinds";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SendByEmail: {
			/** Of what is sent: the quote, the invoice, the job, the assessment, the form, the payment. */
			attachmentId: string;
			clientId: string;
			emailType: EmailTypes;
			/** What it is about; of an assessment, its request. */
			workflowObjectId: string;
			propertyIds?: readonly string[];
			/** What opens afterwards; left out, what it is about. */
			returnToId?: string;
			/** That something was sent before. */
			bannerWarning?: string;
			sourceRoute?: string;
		};
		AddEmailAttachments: { workflowObject: WorkflowObject };
	}
}
