export { ChipQuestion } from "./ChipQuestion";
