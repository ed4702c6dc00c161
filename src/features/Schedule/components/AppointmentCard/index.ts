export { AppointmentCard, CARD_HEIGHT } from "./AppointmentCard";
