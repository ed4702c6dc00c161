export { type SignatureObjectInfo, SignaturePad } from "./SignaturePad";
