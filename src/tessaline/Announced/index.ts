export * from "./Announced";
