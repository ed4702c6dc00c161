export { RecipientInput } from "./RecipientInput";
export { type RecipientOption, RecipientOptions } from "./RecipientOptions";
export { useRoleLabel } from "./useRoleLabel";
export { type TypedRecipient, useTypedRecipient } from "./useTypedRecipient";
