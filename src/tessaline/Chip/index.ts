export * from "./Chip";
export type * from "./types";
