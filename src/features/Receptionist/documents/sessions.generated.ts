/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiReceptionistBulkSessionStatusUpdateInput = {
  conversationIds: Array<string>;
  status: AiReceptionistSessionStatusType;
};

export type AiReceptionistReportFilter = {
  createdAt?: Iso8601DateTimeRangeInput | null | undefined;
  status?: AiReceptionistSessionStatusType | null | undefined;
};

export type AiReceptionistSessionStatusType =
  | 'FOR_REVIEW'
  | 'NEEDS_ACTION'
  | 'NO_ACTION'
  | 'RESOLVED';

export type Iso8601DateTimeRangeInput = {
  after?: string | null | undefined;
  before?: string | null | undefined;
};

export type AiReceptionistSessionsQueryVariables = Exact<{
  first?: number | null | undefined;
  cursor?: string | null | undefined;
  filter?: AiReceptionistReportFilter | null | undefined;
}>;


export type AiReceptionistSessionsQuery = { aiReceptionistUsageAndActivityReport: { nodes: Array<{ id: string, timestamp: string, modalityType: string, status: AiReceptionistSessionStatusType | null, sessionOrigin:
        | { client: { id: string, name: string } | null }
        | { conversation: { with: { id: string | null, name: string | null } | null } | null }
        | { message: string | null, subject: string | null }
       | null }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type AiReceptionistSessionQueryVariables = Exact<{
  id: string;
}>;


export type AiReceptionistSessionQuery = { aiReceptionistSession: { id: string, status: AiReceptionistSessionStatusType | null, modalityType: string, tags: Array<string> | null, summary: string | null, friendlyTranscript: string | null, resources: Array<{ type: string, resourceObject:
        | { id: string }
        | { id: string }
        | { id: string }
       | null }> | null, sessionOrigin:
      | { phoneNumber: string | null, signedCallRecordingUrl: string | null, client: { id: string, name: string, billingAddress: { id: string, street: string | null } | null } | null }
      | { phoneNumber: string | null, conversation: { with: { id: string | null, name: string | null } | null } | null }
      | { message: string | null, subject: string | null }
     | null } | null };

export type AiReceptionistStatusUpdateMutationVariables = Exact<{
  input: AiReceptionistBulkSessionStatusUpdateInput;
}>;


export type AiReceptionistStatusUpdateMutation = { data: { success: boolean | null } | null };

export type AiReceptionistSessionsDocument = TypedDocumentNode<AiReceptionistSessionsQuery, AiReceptionistSessionsQueryVariables>;
export type AiReceptionistSessionDocument = TypedDocumentNode<AiReceptionistSessionQuery, AiReceptionistSessionQueryVariables>;
export type AiReceptionistStatusUpdateDocument = TypedDocumentNode<AiReceptionistStatusUpdateMutation, AiReceptionistStatusUpdateMutationVariables>;