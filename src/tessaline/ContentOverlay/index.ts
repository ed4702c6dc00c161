export * from "./ContentOverlay";
export * from "./types";
