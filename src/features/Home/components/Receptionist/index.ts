export { ReceptionistHomeCardLoader } from "./ReceptionistHomeCardLoader";
