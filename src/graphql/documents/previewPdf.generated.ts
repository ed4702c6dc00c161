/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type WorkObjectPreviewPdfType =
  | 'CLIENT'
  | 'FORM'
  | 'INVOICE'
  | 'JOB'
  | 'QUOTE'
  | 'REQUEST';

export type PreviewPdfMutationVariables = Exact<{
  attachmentId: string;
  attachmentType: WorkObjectPreviewPdfType;
}>;


export type PreviewPdfMutation = { data: { pdfPreviewData: { contentType: string, fileName: string, fileSize: number, thumbnailUrl: string | null, url: string } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type PreviewPdfDocument = TypedDocumentNode<PreviewPdfMutation, PreviewPdfMutationVariables>;