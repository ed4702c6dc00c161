export * from "./InputTime";
export * from "./types";
