export { LandingVideo } from "./LandingVideo";
