export { to, useLiveScreens } from "./useLiveScreens";
