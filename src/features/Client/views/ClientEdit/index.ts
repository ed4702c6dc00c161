export { ClientEditLoader as ClientEdit } from "./ClientEditLoader";
