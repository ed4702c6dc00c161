export * from "./ButtonGroup";
export * from "./types";
