export { messages as mapMessages } from "./messages";
export { NoAppointmentBubble } from "./NoAppointmentBubble";
export { SelectedAssigneesColumn } from "./SelectedAssigneesColumn";
