export { IndustryField, type IndustryValue, useIndustryCheck } from "./IndustryField";
