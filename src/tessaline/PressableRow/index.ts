export * from "./PressableRow";
