export { QuoteViewLoader as QuoteView } from "./QuoteViewLoader";
