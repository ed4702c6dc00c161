export { BriskoCamProvider, useBriskoCam } from "./BriskoCamProvider";
export { CameraBusyError, InvalidOptionsError } from "./errors";
export { IMAGE_QUALITY_OPTIONS } from "./imageQuality";
export type { ImageQuality } from "./types";
export { useMobileMultiImageCaptureSplit } from "./useMobileMultiImageCaptureSplit";
