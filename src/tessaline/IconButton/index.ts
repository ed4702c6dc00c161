export * from "./IconButton";
export type * from "./types";
