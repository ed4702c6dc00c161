export { CollectSignatureLoader as CollectSignature } from "./CollectSignatureLoader";
