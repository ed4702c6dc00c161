export { TapToPayFilm } from "./TapToPayFilm";
