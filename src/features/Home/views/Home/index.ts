export { HomeLoader } from "./HomeLoader";
