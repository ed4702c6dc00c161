export { SignaturePad } from "./SignaturePad";
