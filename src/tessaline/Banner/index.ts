export * from "./Banner";
export type * from "./types";
