/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** The address of an uploaded file. */
export type NoteAttachmentInput = {
  url: string;
};

export type NoteCreateInput = {
  attachments?: Array<NoteAttachmentInput> | null | undefined;
  linkedTo?: NoteLinkInput | null | undefined;
  message: string;
};

export type NoteLinkInput = {
  invoices?: boolean | null | undefined;
  jobs?: boolean | null | undefined;
  quotes?: boolean | null | undefined;
  requests?: boolean | null | undefined;
};

export type VisitCompleteInput = {
  completedAt?: string | null | undefined;
};

export type DevCreateNoteMutationVariables = Exact<{
  jobId: string;
  input: NoteCreateInput;
}>;


export type DevCreateNoteMutation = { data: { note: { id: string, createdAt: string, message: string, createdBy:
        | { name: string }
        | { fullName: string }
        | Record<PropertyKey, never>
       | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type DevCompleteVisitMutationVariables = Exact<{
  visitId: string;
  input: VisitCompleteInput;
}>;


export type DevCompleteVisitMutation = { data: { visit: { id: string, isComplete: boolean, completedAt: string | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type DevReopenVisitMutationVariables = Exact<{
  visitId: string;
}>;


export type DevReopenVisitMutation = { data: { visit: { id: string, isComplete: boolean, completedAt: string | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };
