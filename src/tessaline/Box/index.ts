export * from "./Box";
export type * from "./types";
