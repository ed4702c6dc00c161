export { FormatFile } from "./FormatFile";
export { FormatFileThumbnail } from "./FormatFileThumbnail";
export * from "./types";
