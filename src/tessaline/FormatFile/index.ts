export * from "./FormatFile";
export * from "./types";
