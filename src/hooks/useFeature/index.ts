export { FEATURE_QUERY, useFeature } from "./useFeature";
