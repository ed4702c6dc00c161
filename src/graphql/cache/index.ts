export { createInMemoryCache } from "./createInMemoryCache";
export { mergeNotes } from "./mergeNotes";
export { typePolicies } from "./typePolicies";
