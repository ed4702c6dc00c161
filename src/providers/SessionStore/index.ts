export { SessionStoreProvider } from "./SessionStoreProvider";
