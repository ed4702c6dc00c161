export { ActivateNewCardLoader as ActivateNewCard } from "./ActivateNewCardLoader";
