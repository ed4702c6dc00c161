/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type ClientActionItemFragment = { id: string, name: string, secondaryName: string | null, isCompany: boolean };

export type SalespersonFragment = { id: string, name: { first: string | null, full: string, last: string | null }, avatar: { initials: string | null, image: { photoUrl: string | null } | null } | null };

export type AssignedUsersFragment = { nodes: Array<{ id: string, name: { full: string } }> };
