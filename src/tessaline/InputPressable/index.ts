export * from "./InputPressable";
export * from "./types";
