export { AppRequestCustomFormHeader } from "./AppRequestCustomFormHeader";
