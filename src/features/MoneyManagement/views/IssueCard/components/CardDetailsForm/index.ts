export { CardDetailsForm } from "./CardDetailsForm";
