export * from "./DateTimeField";
