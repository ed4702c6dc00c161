export { LinkedWorkObjects } from "./LinkedWorkObjects";
export { LinkedWorkObjectsActionItem } from "./LinkedWorkObjectsActionItem";
export * from "./linkedObjects";
export { useLinkedWorkObjects } from "./useLinkedWorkObjects";
