export { TaxRateCreate } from "./TaxRateCreate";
