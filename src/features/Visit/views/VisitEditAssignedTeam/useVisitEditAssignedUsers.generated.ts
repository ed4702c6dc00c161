/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type VisitEditAssignedUsersInput = {
  assignedUserIds: Array<string>;
};

export type VisitEditAssignedUsersMutationVariables = Exact<{
  visitId: string;
  input: VisitEditAssignedUsersInput;
}>;


export type VisitEditAssignedUsersMutation = { data: { visit: { id: string, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type VisitEditAssignedUsersDocument = TypedDocumentNode<VisitEditAssignedUsersMutation, VisitEditAssignedUsersMutationVariables>;