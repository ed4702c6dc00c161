export * from "./InputDate";
export * from "./types";
