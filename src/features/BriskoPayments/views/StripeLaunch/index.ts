export { StripeLaunchLoader as StripeLaunch } from "./StripeLaunchLoader";
