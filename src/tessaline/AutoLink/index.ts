export * from "./AutoLink";
export * from "./types";
