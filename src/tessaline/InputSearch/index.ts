export * from "./InputSearch";
export * from "./types";
