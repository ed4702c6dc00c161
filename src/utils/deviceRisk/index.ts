export { generateNewSardineSessionKey, getSardineSessionKey } from "./sessionKey";
