export { WorkObjectViewHeader } from "./WorkObjectViewHeader";
