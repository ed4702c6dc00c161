import { WorkflowObjectType } from "@/graphql/documents";
import { EmailTypes, WorkObject } from "@/graphql/enums";

interface EmailKind {
	/** What the e-mail is about. */
	type: WorkflowObjectType;
	/** The record type whose owner can receive replies. Without it, there is no choice. */
	ownedType?: WorkObject;
}

export const emailKinds: Record<EmailTypes, EmailKind> = {
	[EmailTypes.BALANCE_ADJUSTMENT_RECEIPT_SENT]: { type: WorkflowObjectType.Client },
	[EmailTypes.CLIENT]: { type: WorkflowObjectType.Client },
	[EmailTypes.JOB_FORM_SENT]: { type: WorkflowObjectType.Form, ownedType: WorkObject.JOB },
	[EmailTypes.INVOICE_SENT]: { type: WorkflowObjectType.Invoice, ownedType: WorkObject.INVOICE },
	[EmailTypes.QUOTE_SENT]: { type: WorkflowObjectType.Quote, ownedType: WorkObject.QUOTE },
	[EmailTypes.JOB_BOOKING_CONFIRMATION]: {
		type: WorkflowObjectType.Job,
		ownedType: WorkObject.JOB,
	},
	[EmailTypes.ASSESSMENT_BOOKED]: {
		type: WorkflowObjectType.Request,
		ownedType: WorkObject.REQUEST,
	},
};
