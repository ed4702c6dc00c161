export * from "./StatusLabel";
export type * from "./types";
