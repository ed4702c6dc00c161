export { SignatureCanvas } from "./SignatureCanvas";
export type { SignatureCanvasHandle } from "./types";
