export { SmsComposerPageLoader as SmsComposerPage } from "./SmsComposerPageLoader";
