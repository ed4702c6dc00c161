export * from "./ThumbnailList";
export * from "./types";
