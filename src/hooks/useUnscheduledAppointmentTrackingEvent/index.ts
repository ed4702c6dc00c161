export { useUnscheduledAppointmentTrackingEvent } from "./useUnscheduledAppointmentTrackingEvent";
