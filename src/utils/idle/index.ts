export { waitUntilIdle } from "./waitUntilIdle";
export { waitUntilStarted } from "./waitUntilStarted";
