export * from "./EmptyState";
export type * from "./types";
