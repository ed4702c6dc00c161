export * from "./Card";
export type * from "./types";
