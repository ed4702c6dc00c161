export { messages as settingsMessages } from "./messages";
export { ReceptionistSettings } from "./ReceptionistSettings";
