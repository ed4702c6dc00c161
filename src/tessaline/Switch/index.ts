export * from "./Switch";
export * from "./types";
