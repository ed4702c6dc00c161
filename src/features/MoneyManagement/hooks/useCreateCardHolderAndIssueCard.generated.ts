/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CardShippingAddressInput = {
  city: string;
  country: string;
  postalCode: string;
  province: string;
  street1: string;
  street2?: string | null | undefined;
};

export type CreateCardHolderAndIssueCardInput = {
  legalFirstName: string;
  legalLastName: string;
  nameOnCard?: string | null | undefined;
  shippingAddress: CardShippingAddressInput;
};

export type MoneyManagementCreateCardHolderAndIssueCardMutationVariables = Exact<{
  input: CreateCardHolderAndIssueCardInput;
}>;


export type MoneyManagementCreateCardHolderAndIssueCardMutation = { data: { userErrors: Array<{ message: string, path: Array<string> }> } };
