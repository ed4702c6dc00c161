export { GeolocationProvider } from "./GeolocationProvider";
