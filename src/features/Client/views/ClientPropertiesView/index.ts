export { ClientPropertiesViewLoader as ClientPropertiesView } from "./ClientPropertiesViewLoader";
