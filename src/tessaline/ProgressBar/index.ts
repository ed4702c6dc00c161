export * from "./ProgressBar";
export type * from "./types";
