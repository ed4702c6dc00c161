export { FormatDate, FormatTime } from "./FormatDate";
