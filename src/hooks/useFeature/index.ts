export { useFeature } from "./useFeature";
