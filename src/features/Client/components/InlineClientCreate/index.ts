export { formatClientCreateInput } from "./formatClientCreateInput";
export { InlineClientCreate } from "./InlineClientCreate";
export { inlineClientSaving, useInlineClientCreate } from "./useInlineClientCreate";
export { INLINE_CLIENT_FIELD } from "./useKeptInForm";
