export { toOutgoingDate, toPresentableDate } from "./accountZone";
