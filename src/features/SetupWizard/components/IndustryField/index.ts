export { IndustryField } from "./IndustryField";
export type { IndustryValue } from "./types";
export { useIndustryValidation } from "./useIndustryValidation";
