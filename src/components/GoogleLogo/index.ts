export { GoogleLogo, googleMark } from "./GoogleLogo";
