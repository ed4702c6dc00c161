export * from "./InputEmail";
export * from "./types";
