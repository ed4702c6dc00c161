/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type UsersQueryVariables = Exact<{
  cursor?: string | null | undefined;
}>;


export type UsersQuery = { users: { nodes: Array<{ id: string, name: { full: string } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type UserResultFragment = { id: string, name: { full: string } };
