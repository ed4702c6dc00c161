export * from "./ErrorMessageWrapper";
export type * from "./types";
