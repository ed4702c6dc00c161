export * from "./ScrolledContext";
export * from "./TessalineContext";
export * from "./TessalineFormContext";
