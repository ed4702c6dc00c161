export * from "./Form";
export * from "./types";
