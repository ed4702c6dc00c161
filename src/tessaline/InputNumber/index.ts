export * from "./InputNumber";
export { findPoint, readNumber } from "./readNumber";
export * from "./types";
export { shouldShowUserValue, useNumberTransform } from "./useNumberTransform";
