export { ClientSearchLoader as ClientSearch } from "./ClientSearchLoader";
