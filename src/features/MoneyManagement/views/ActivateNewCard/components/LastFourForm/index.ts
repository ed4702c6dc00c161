export { LastFourForm } from "./LastFourForm";
