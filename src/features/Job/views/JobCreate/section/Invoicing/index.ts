export { InvoicingSection } from "./InvoicingSection";
