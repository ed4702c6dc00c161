export * from "./InputNumber";
export * from "./types";
export { shouldShowUserValue, useNumberTransform } from "./useNumberTransform";
