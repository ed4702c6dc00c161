export { ReceptionistDashboardLoader as ReceptionistDashboard } from "./ReceptionistDashboardLoader";
