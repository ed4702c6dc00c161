/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/** Adds to the lists and changes single entries; what isn't named stays. */
export type ClientEditInput = {
  emailsToAdd?: Array<ClientEmailInput> | null | undefined;
  emailsToEdit?: Array<ClientEmailInput> | null | undefined;
  phonesToAdd?: Array<ClientPhoneNumberInput> | null | undefined;
  phonesToEdit?: Array<ClientPhoneNumberInput> | null | undefined;
};

export type ClientEmailInput = {
  address: string;
  description?: string | null | undefined;
  id?: string | null | undefined;
  primary?: boolean | null | undefined;
};

export type ClientPhoneNumberInput = {
  description?: string | null | undefined;
  id?: string | null | undefined;
  number: string;
  primary?: boolean | null | undefined;
  smsAllowed?: boolean | null | undefined;
};

export type ContactDetailsFragment = { id: string, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }> };

export type ClientEmailsFragment = { id: string, description: string | null, address: string, primary: boolean };

export type ContactDetailsEditMutationVariables = Exact<{
  clientId: string;
  input: ClientEditInput;
}>;


export type ContactDetailsEditMutation = { data: { client: { id: string, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }> } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type SavedContactDetailsQueryVariables = Exact<{
  clientId: string;
}>;


export type SavedContactDetailsQuery = { client: { id: string, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }> } | null };

export type ContactDetailsEditDocument = TypedDocumentNode<ContactDetailsEditMutation, ContactDetailsEditMutationVariables>;
export type SavedContactDetailsDocument = TypedDocumentNode<SavedContactDetailsQuery, SavedContactDetailsQueryVariables>;