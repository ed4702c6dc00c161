export { QuoteTemplateListLoader as QuoteTemplateList } from "./QuoteTemplateListLoader";
