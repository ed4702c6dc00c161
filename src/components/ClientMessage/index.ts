export { ClientMessageCard } from "./ClientMessageCard";
