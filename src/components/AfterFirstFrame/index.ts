export { AfterFirstFrame } from "./AfterFirstFrame";
