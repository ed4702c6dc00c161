export * from "./ActionLabel";
export type * from "./types";
