export { WorkObjectViewHeader, type WorkObjectViewHeaderProps } from "./WorkObjectViewHeader";
