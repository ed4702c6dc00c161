export { QuoteDetailsCard } from "./QuoteDetailsCard";
