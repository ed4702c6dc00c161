export * from "./ActivityIndicator";
export type * from "./types";
