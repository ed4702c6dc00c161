export { DisplayBriskoMoneyCard } from "./DisplayBriskoMoneyCard";
