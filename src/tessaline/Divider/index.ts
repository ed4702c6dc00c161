export * from "./Divider";
export type * from "./types";
