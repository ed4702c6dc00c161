export { ClientMessageCard } from "./ClientMessageCard";
export { ClientMessageEdit } from "./ClientMessageEdit";
export { editMessages as clientMessageEditMessages } from "./messages";
