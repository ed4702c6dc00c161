export { formatClientCreateInput } from "./formatClientCreateInput";
export { InlineClientCreate, SelectExistingClient } from "./InlineClientCreate";
export { inlineClientSaving, useInlineClientCreate } from "./useInlineClientCreate";
export { INLINE_CLIENT_FIELD } from "./useKeptInForm";
