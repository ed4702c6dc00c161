export { ArrivalWindowPreview } from "./ArrivalWindowPreview";
