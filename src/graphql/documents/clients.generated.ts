/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type ClientPhonesFragment = { id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean };

export type ClientContactFragment = { id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } };
