export { getSardineSessionKey } from "./sessionKey";
