export { usePortraitOrientationLock } from "./usePortraitOrientationLock";
