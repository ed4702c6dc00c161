export * from "./Content";
export type * from "./types";
