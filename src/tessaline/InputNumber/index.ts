export * from "./InputNumber";
export { findDecimalSign, normalizeNumber } from "./normalizeNumber";
export * from "./types";
export { shouldShowUserValue, useNumberTransform } from "./useNumberTransform";
