import type { WorkflowObjectType } from "@/graphql/documents";

/** The record that an e-mail is about, as passed between its screens. */
export interface WorkflowObject {
	/** The id of the document that is sent. */
	attachmentId: string;
	/** The id of the record whose notes have files to attach. */
	id: string;
	type: WorkflowObjectType;
	defaultFileName: string;
}
