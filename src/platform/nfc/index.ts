export { nfc } from "./nfc";
