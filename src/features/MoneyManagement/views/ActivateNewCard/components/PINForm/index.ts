export { PINForm } from "./PINForm";
