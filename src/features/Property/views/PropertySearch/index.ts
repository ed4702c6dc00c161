export { PropertySearchLoader as PropertySearch } from "./PropertySearchLoader";
