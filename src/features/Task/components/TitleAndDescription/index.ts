export { TitleAndDescription } from "./TitleAndDescription";
