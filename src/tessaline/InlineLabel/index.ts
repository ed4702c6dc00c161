export * from "./InlineLabel";
export type * from "./types";
