export { AddEmailAttachments } from "./AddEmailAttachments";
