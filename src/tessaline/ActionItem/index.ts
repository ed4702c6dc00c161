export * from "./ActionItem";
export type * from "./types";
