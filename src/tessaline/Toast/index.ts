export * from "./Toast";
export * from "./types";
