/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type KnownContactFragment = { with: { id: string | null, name: string | null, phoneNumber: { friendly: string, raw: string } } | null };
