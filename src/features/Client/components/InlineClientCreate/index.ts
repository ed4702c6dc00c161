export { formatClientCreateInput } from "./formatClientCreateInput";
export { InlineClientCreate } from "./InlineClientCreate";
export { inlineClientSaving, useInlineClientCreate } from "./useInlineClientCreate";
