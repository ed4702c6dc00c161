export * from "./InputNumber";
export * from "./types";
