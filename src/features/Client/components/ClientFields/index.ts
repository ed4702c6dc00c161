export { AdditionalClientFields } from "./AdditionalClientFields";
export { AdditionalPropertyFields } from "./AdditionalPropertyFields";
export { ClientName } from "./ClientName";
export { Divider } from "./Divider";
export { Emails } from "./Emails";
export { Phones } from "./Phones";
export { Billing, Property } from "./Property";
export { RevealButton } from "./RevealButton";
export { TaxRates } from "./TaxRates";
