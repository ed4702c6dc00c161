export { ContactActionItem } from "./ContactActionItem";
export { ContactSelect } from "./ContactSelect";
