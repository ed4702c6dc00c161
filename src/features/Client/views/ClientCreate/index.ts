export { ClientCreate } from "./ClientCreate";
