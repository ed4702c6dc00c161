/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiReceptionistSettingsEditInput = {
  smsEnabled?: boolean | null | undefined;
  voiceEnabled?: boolean | null | undefined;
  websiteChatEnabled?: boolean | null | undefined;
};

export type AiReceptionistSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type AiReceptionistSettingsQuery = { aiReceptionistSettings: { smsEnabled: boolean, voiceEnabled: boolean, websiteChatEnabled: boolean } | null };

export type AiReceptionistSettingsEditMutationVariables = Exact<{
  input: AiReceptionistSettingsEditInput;
}>;


export type AiReceptionistSettingsEditMutation = { data: { settings: { smsEnabled: boolean, voiceEnabled: boolean, websiteChatEnabled: boolean } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type AiReceptionistSettingsDocument = TypedDocumentNode<AiReceptionistSettingsQuery, AiReceptionistSettingsQueryVariables>;
export type AiReceptionistSettingsEditDocument = TypedDocumentNode<AiReceptionistSettingsEditMutation, AiReceptionistSettingsEditMutationVariables>;