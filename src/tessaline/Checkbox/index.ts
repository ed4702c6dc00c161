export * from "./Checkbox";
export * from "./types";
