export { ClientViewLoader as ClientView } from "./ClientViewLoader";
