export * from "./Menu";
export * from "./types";
