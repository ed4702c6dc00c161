export { useFreshAnswer } from "./useFreshAnswer";
