export * from "./Glimmer";
export type * from "./types";
