export { GoogleLogo } from "./GoogleLogo";
