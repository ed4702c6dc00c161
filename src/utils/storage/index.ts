export * from "./keys";
export { type Storable, storage } from "./storage";
