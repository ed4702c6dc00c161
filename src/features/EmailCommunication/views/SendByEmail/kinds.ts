import { WorkflowObjectType } from "@/graphql/documents";
import { EmailTypes, WorkObject } from "@/graphql/enums";

interface Kind {
	type: WorkflowObjectType;
	/** The record type whose owner can receive replies. Without it, there is no choice. */
	owned?: WorkObject;
}

export const kinds: Record<EmailTypes, Kind> = {
	[EmailTypes.BALANCE_ADJUSTMENT_RECEIPT_SENT]: { type: WorkflowObjectType.Client },
	[EmailTypes.CLIENT]: { type: WorkflowObjectType.Client },
	[EmailTypes.JOB_FORM_SENT]: { type: WorkflowObjectType.Form, owned: WorkObject.JOB },
	[EmailTypes.INVOICE_SENT]: { type: WorkflowObjectType.Invoice, owned: WorkObject.INVOICE },
	[EmailTypes.QUOTE_SENT]: { type: WorkflowObjectType.Quote, owned: WorkObject.QUOTE },
	[EmailTypes.JOB_BOOKING_CONFIRMATION]: { type: WorkflowObjectType.Job, owned: WorkObject.JOB },
	[EmailTypes.ASSESSMENT_BOOKED]: { type: WorkflowObjectType.Request, owned: WorkObject.REQUEST },
};

/** The record that an e-mail is about, as passed between its screens. */
export interface WorkflowObject {
	/** The id of the document that is sent. */
	attachmentId: string;
	/** The id of the record whose notes have files to attach. */
	id: string;
	type: WorkflowObjectType;
	defaultFileName: string;
}
