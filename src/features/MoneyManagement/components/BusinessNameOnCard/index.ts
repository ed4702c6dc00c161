export { BusinessNameOnCard, useBusinessNameOnCardValidations } from "./BusinessNameOnCard";
