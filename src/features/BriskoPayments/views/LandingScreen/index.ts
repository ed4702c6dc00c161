export { LandingScreenLoader as LandingScreen } from "./LandingScreenLoader";
