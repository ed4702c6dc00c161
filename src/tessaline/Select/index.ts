export * from "./Select";
export * from "./types";
