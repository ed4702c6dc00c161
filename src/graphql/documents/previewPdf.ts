import { gql } from "@apollo/client";
import type { PreviewPdfDocument } from "./previewPdf.generated";

/** The types of records that can be sent or shown as a PDF. */
export const WorkflowObjectType = {
	Client: "CLIENT",
	Form: "FORM",
	Invoice: "INVOICE",
	Quote: "QUOTE",
	Request: "REQUEST",
	Job: "JOB",
} as const;
export type WorkflowObjectType = (typeof WorkflowObjectType)[keyof typeof WorkflowObjectType];

/** Creates the PDF that the client gets. */
export const WORK_OBJECT_PREVIEW_PDF: PreviewPdfDocument = gql`
	mutation PreviewPdf($attachmentId: EncodedId!, $attachmentType: WorkObjectPreviewPdfType!) {
		data: workObjectPreviewPdf(
			input: { attachmentId: $attachmentId, attachmentType: $attachmentType }
		) {
			pdfPreviewData {
				contentType
				fileName
				fileSize
				thumbnailUrl
				url
			}
			userErrors {
				message
				path
			}
		}
	}
`;
