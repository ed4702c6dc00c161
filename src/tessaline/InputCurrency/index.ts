export * from "./InputCurrency";
export * from "./types";
