export * from "./Button";
export type * from "./types";
