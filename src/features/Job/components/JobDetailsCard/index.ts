export { AdditionalDetailsSection } from "./AdditionalDetailsSection";
export { JobDetailsCard } from "./JobDetailsCard";
